/** Reads a model by the end of its name. Any other file is taken for an archive, whose first model by name is read. */
export const LOADING_SCRIPT = `
const LOADERS = new Map([
  ['obj', 'OBJLoader'],
  ['json', 'ObjectLoader'],
  ['gltf', 'GLTFLoader'],
  ['glb', 'GLTFLoader'],
  ['fbx', 'FBXLoader'],
  ['dae', 'ColladaLoader'],
]);

const typeOf = (name) => name.slice(name.lastIndexOf('.') + 1).toLowerCase();

async function loadModel({ url, name }) {
  if (!LOADERS.has(typeOf(name))) return loadArchive(url);
  const loader = new THREE[LOADERS.get(typeOf(name))]().setCrossOrigin('anonymous');
  const file = await loader.loadAsync(url, ({ loaded, total }) => postToApp({ message: 'loadingProgress', loaded, total }));
  return file.isObject3D ? file : file.scene;
}

async function loadArchive(url) {
  const archive = await JSZip.loadAsync(await JSZipUtils.getBinaryContent(url));
  const [name] = Object.keys(archive.files)
    .filter((entry) => LOADERS.has(typeOf(entry)) && !entry.startsWith('__MACOSX/'))
    .sort();
  if (!name) throw new Error('The archive holds no model');
  return loadModel({ name, url: URL.createObjectURL(await archive.files[name].async('blob')) });
}
`;
