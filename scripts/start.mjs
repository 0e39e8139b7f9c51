// Starts the local back end and the app's development server. `npm start -- --phone` lets a phone in the same
// network reach both; every other argument goes on to the development server.
import { spawn } from "node:child_process";
import { connect } from "node:net";
import { networkInterfaces } from "node:os";

const args = process.argv.slice(2);
const phone = args.includes("--phone");
const backendPort = process.env.PORT ?? "3000";
const appPort = process.env.APP_PORT ?? "8081";

/**
 * Treats a connection that opens as proof that another server already listens on the port. An
 * error, such as a refusal, counts as a free port. The probe socket is destroyed at once, so it
 * can't keep this process alive.
 */
const answers = (port) =>
  new Promise((resolve) => {
    const socket = connect({ host: "localhost", port: Number(port) });
    socket.once("connect", () => {
      socket.destroy();
      resolve(true);
    });
    socket.once("error", () => resolve(false));
  });
// Both ports are checked before anything is spawned, so a clash ends with status 1 and no
// half-started pair. With 3000 taken, the advice reads `PORT=3001 npm start`.
for (const [setting, port] of Object.entries({ PORT: backendPort, APP_PORT: appPort })) {
  if (await answers(port)) {
    console.error(`Port ${port} is taken. Try ${setting}=${Number(port) + 1} npm start.`);
    process.exit(1);
  }
}

/**
 * Without an outward IPv4 address, as when the computer is offline, this falls back to localhost.
 */
const ownAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === "IPv4" && !internal)?.address ?? "localhost";
const host = phone ? ownAddress() : "localhost";

/**
 * Later entries win, so `env` overrides variables of the same name in the inherited environment.
 */
const run = (command, env = {}) =>
  spawn(command, { shell: true, stdio: "inherit", env: { ...process.env, ...env } });

const children = [
  run("npm run --silent backend", { PORT: backendPort, ...(phone && { BACKEND_HOST: "0.0.0.0" }) }),
  run(["expo start", `--port ${appPort}`, ...args.filter((arg) => arg !== "--phone")].join(" "), {
    EXPO_PUBLIC_END_POINT: process.env.EXPO_PUBLIC_END_POINT ?? `http://${host}:${backendPort}`,
  }),
];
const stop = () => {
  for (const child of children) child.kill();
};
// When either child exits, the other is stopped as well.
for (const child of children) child.on("exit", stop);
process.on("SIGINT", stop);
console.log(`\nOpen http://localhost:${appPort} in a browser.\n`);
