const { createHash } = require("node:crypto");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// Built modules hold the settings that they read, so other settings need other modules.
config.cacheVersion += JSON.stringify(
  Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_")),
);

// Expo puts what any two chunks of the web export share into one file that each start loads: every new screen would
// make the start slower. Here that file keeps only what the start itself needs of it, and the other chunks carry their
// own copies. Of a module that comes twice, the first copy counts.
const { customSerializer } = config.serializer;
config.serializer.customSerializer = async (...args) => {
  const output = await customSerializer(...args);
  const shared = output.artifacts?.find(({ filename }) => /__common-\w+\.js$/.test(filename));
  return shared ? { ...output, artifacts: divide(shared, output.artifacts) } : output;
};

function divide(shared, artifacts) {
  const modules = new Map(modulesOf(shared).map((module) => [module.id, module]));
  /** The shared modules that a chunk needs, directly or not, apart from the known ones. */
  const neededBy = (chunk, known = new Set()) => {
    const found = new Set();
    const follow = ({ needs }) => {
      for (const id of needs) {
        if (!modules.has(id) || known.has(id) || found.has(id)) continue;
        found.add(id);
        follow(modules.get(id));
      }
    };
    modulesOf(chunk).forEach(follow);
    return found;
  };
  const codeOf = (ids) => Array.from(ids, (id) => modules.get(id).code).join("\n");

  const start = artifacts.find(({ metadata }) => metadata.requires?.includes(shared.filename));
  const ofStart = neededBy(start);
  const forStart = codeOf(ofStart);
  const divided = artifacts.map((artifact) => {
    const { source, metadata } = artifact;
    if (artifact === shared) return { ...shared, source: forStart };
    if (artifact.type !== "js" || !metadata.isAsync) return artifact;
    return { ...artifact, source: `${source}\n${codeOf(neededBy(artifact, ofStart))}` };
  });

  // Browsers keep files by name, and the names don't tell yet what was added.
  const version = createHash("md5").update(shared.source + forStart);
  const rename = (text) =>
    text.replace(/(?<=-)[0-9a-f]{32}(?=\.js)/g, (name) =>
      version.copy().update(name).digest("hex"),
    );
  return divided.map((artifact) => ({
    ...artifact,
    filename: rename(artifact.filename),
    source: rename(artifact.source),
    metadata: { ...artifact.metadata, requires: artifact.metadata.requires?.map(rename) },
  }));
}

/** Each module ends with its number and those of the modules that it needs; "paths" tells which of them come later. */
function modulesOf({ source }) {
  const found = [...source.matchAll(/^__d\([\s\S]*?,(\d+),(\[[\d,]*\]|\{".*\})\);$/gm)];
  if (found.length !== source.match(/^__d\(/gm)?.length) {
    throw new Error("The bundler writes modules in another form than metro.config.js expects");
  }
  return found.map(([code, id, list]) => {
    const { paths = {}, ...needs } = JSON.parse(list);
    return { id: Number(id), code, needs: Object.values(needs).filter((it) => !(it in paths)) };
  });
}

module.exports = config;
