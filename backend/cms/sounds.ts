import { Hono } from "hono";

const RATE = 11_025;
const SECONDS = 2;

/** Many voices at once are noise without its high notes, which swells and dies away. */
function cheers() {
  const count = RATE * SECONDS;
  const samples = new Int16Array(count);
  let voice = 0;
  for (let at = 0; at < count; at++) {
    const time = at / count;
    voice += (Math.random() * 2 - 1 - voice) * 0.25;
    const swell = Math.min(time * 8, 1) * (1 - time) * (1 + 0.3 * Math.sin(time * 60));
    samples[at] = voice * swell * 26_000;
  }
  return samples;
}

/** Three rising notes, as of a coin in an old game. */
function chime() {
  const note = Math.floor(RATE * 0.15);
  return Int16Array.from({ length: 3 * note }, (_, at) => {
    const pitch = 660 * 1.26 ** Math.floor(at / note);
    return Math.sin((2 * Math.PI * pitch * at) / RATE) * (1 - (at % note) / note) * 12_000;
  });
}

function wav(samples: Int16Array) {
  const sound = Buffer.from(samples.buffer);
  const header = Buffer.alloc(44);
  header.write("RIFF", 0);
  header.writeUInt32LE(36 + sound.length, 4);
  header.write("WAVEfmt ", 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20); // plain samples
  header.writeUInt16LE(1, 22); // of one channel
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write("data", 36);
  header.writeUInt32LE(sound.length, 40);
  return Buffer.concat([header, sound]);
}

/** The sound effects of campaigns: a chime for the game page, else a crowd that cheers. */
export const sounds = new Hono().get("/:file{.+\\.wav}", (c) => {
  const samples = c.req.param("file").includes("microsite") ? chime() : cheers();
  return c.body(new Uint8Array(wav(samples)), 200, { "content-type": "audio/wav" });
});
