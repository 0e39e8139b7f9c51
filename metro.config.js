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
  /** The shared modules among these, and those that they need, apart from the known ones. */
  const sharedFrom = (ids, known = new Set()) => {
    const found = new Set();
    const follow = (id) => {
      if (!modules.has(id) || known.has(id) || found.has(id)) return;
      found.add(id);
      allNeeds(modules.get(id)).forEach(follow);
    };
    ids.forEach(follow);
    return found;
  };
  const codeOf = (ids) => Array.from(ids, (id) => modules.get(id).code).join("\n");

  const start = artifacts.find(({ metadata }) => metadata.requires?.includes(shared.filename));
  const startModules = modulesOf(start);
  const ofStart = sharedFrom(startModules.flatMap(({ needs }) => needs));
  const forStart = codeOf(ofStart);

  // What the start loads on demand has no chunk if other chunks import it plainly. It gets one here.
  const isLater = (id) => modules.has(id) && !ofStart.has(id);
  const filenameOf = (id) => shared.filename.replace("__common", `shared${id}`);
  const later = new Set(startModules.flatMap(({ awaits }) => awaits.filter(isLater)));
  const added = Array.from(later, (id) => ({
    ...shared,
    filename: filenameOf(id),
    source: codeOf(sharedFrom([id], ofStart)),
    metadata: { ...shared.metadata, isAsync: true, requires: [] },
  }));
  const startSource = start.source.replace(MODULE, (code, _id, list) => {
    const ids = modulesOf({ source: code })[0].awaits.filter(isLater);
    if (ids.length === 0) return code;
    const map = { ...JSON.parse(list) };
    map.paths ??= {};
    for (const id of ids) map.paths[id] = `/${filenameOf(id)}`;
    return `${code.slice(0, code.lastIndexOf(list))}${JSON.stringify(map)});`;
  });

  const divided = artifacts.map((artifact) => {
    const { source, metadata } = artifact;
    if (artifact === shared) return { ...shared, source: forStart };
    if (artifact === start) return { ...start, source: startSource };
    if (artifact.type !== "js" || !metadata.isAsync) return artifact;
    const copies = sharedFrom(modulesOf(artifact).flatMap(allNeeds), ofStart);
    return { ...artifact, source: `${source}\n${codeOf(copies)}` };
  });

  // Browsers keep files by name, and the names don't tell yet what was added.
  const version = createHash("md5").update(shared.source + forStart);
  const rename = (text) =>
    text.replace(/(?<=-)[0-9a-f]{32}(?=\.js)/g, (name) =>
      version.copy().update(name).digest("hex"),
    );
  return [...divided, ...added].map((artifact) => ({
    ...artifact,
    filename: rename(artifact.filename),
    source: rename(artifact.source),
    metadata: { ...artifact.metadata, requires: artifact.metadata.requires?.map(rename) },
  }));
}

/** Each module ends with its number and those of the modules that it needs; "paths" tells which of them come later. */
const MODULE = /^__d\([\s\S]*?,(\d+),(\[[\d,]*\]|\{".*\})\);$/gm;
/** An `import()`, by its place in that list. */
const ON_DEMAND = /\[(\d+)\], ?[\w$]+\.paths\b/g;

const allNeeds = ({ needs, awaits }) => [...needs, ...awaits];

/** Of the modules that have no chunk of their own, each `needs` some at once and `awaits` others. */
function modulesOf({ source }) {
  const found = [...source.matchAll(MODULE)];
  if (found.length !== source.match(/^__d\(/gm)?.length) {
    throw new Error("The bundler writes modules in another form than metro.config.js expects");
  }
  return found.map(([code, id, list]) => {
    const { paths = {}, ...places } = JSON.parse(list);
    const onDemand = new Set(Array.from(code.matchAll(ON_DEMAND), ([, place]) => place));
    const needs = [];
    const awaits = [];
    for (const [place, other] of Object.entries(places)) {
      if (!(other in paths)) (onDemand.has(place) ? awaits : needs).push(other);
    }
    return { id: Number(id), code, needs, awaits };
  });
}

module.exports = config;
