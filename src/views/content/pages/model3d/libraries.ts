// Files of npm packages. Whoever hosts them, the viewer's page takes none whose digest differs.

/** In the order in which they run. */
export const SCRIPTS = {
  'three@0.135.0/build/three.min.js': 'sha384-e/iboxKmpYKJcOd1PxP880obAfR0WKngr917geabypAFA7tRCWlMscMcalmvllqM',
  'three@0.135.0/examples/js/controls/OrbitControls.js':
    'sha384-agDUL1zphbxZzcozmoJHZxjXk9CemsDjK/8FSI+6CJm3C9NoU8vJic8jiGz7qW8y',
  'three@0.135.0/examples/js/controls/DragControls.js':
    'sha384-xl8j/9WCuz7kw+T3rDWL10UcvT1pWNzqMBuTETGrOwn3Hy3fIpJvFk/cadSOwWEz',
  'three@0.135.0/examples/js/loaders/GLTFLoader.js':
    'sha384-jt1JwGZwzPAGp8EWjzXOOeO6Jj2tRQ1JQHUGt6XhmkNrXAEuQT19Znuvl/khp+VG',
  'three@0.135.0/examples/js/loaders/FBXLoader.js':
    'sha384-9Pl49Az18Gz0VXkDcvLIhNaiSSjnq6p2WznOI7/F9C8y1SzT8Xd5lae69n4z7Rqw',
  'three@0.135.0/examples/js/loaders/OBJLoader.js':
    'sha384-UWFC8mrevmKCZhKbJ/8/dqLrRAvHArRwJCKjwruJuXyhsebGMFsIK5zrn+R9r+fT',
  'three@0.135.0/examples/js/loaders/ColladaLoader.js':
    'sha384-raXquPQm1O5C/NAzd3/3dYa1zh7eM7hxwmiBULEpBd/8zyY/iMBKQqWMyV3TdXbw',
  'three@0.135.0/examples/js/loaders/FontLoader.js':
    'sha384-6Kpb7sCS/gpAtKXkhaYmtoXmZOqPqLZTaRMQvTcI2ZaqHIkqV15U45jflLq9sOgR',
  'three@0.135.0/examples/js/geometries/TextGeometry.js':
    'sha384-UspdyCan3zxsX5Er9pbmIY/ALBLFXWNclK2T2NryQ1lH6tI+yHQNW1Hs5lIt2jLD',
  'jszip@3.7.1/dist/jszip.min.js': 'sha384-wj2H3JPCraDV2eZ/vqVPAvEIkFv7WCZAac4WV7Gt/hfpso4sCcOuARI3O2rRqFV0',
  'jszip-utils@0.1.0/dist/jszip-utils.min.js':
    'sha384-sLhugvyb7QXT38D573of73nmwbSPlCWTaRKJfuBgGCyoWijHVim5MtXquZN4VU0+',
  'fflate@0.7.3/umd/index.js': 'sha384-YAB+Fsc2zLN+PNa46tNmhUdk+gzRgc8Lds24dv2SU3f1obvD6kpmOQS6vR3+aAt2',
};

/**
 * The typeface for the numbers on the labels. It is data, not a script, so it stays out of SCRIPTS
 * and gets no tag: the labels' script fetches it with this digest as `integrity`, and a file that
 * differs makes the fetch reject. The path is relative to the same base address as the scripts.
 * Change `file` and `digest` together, since even a reformatted copy has another digest.
 * FontLoader, which is among the scripts, parses it, so it must remain in the typeface JSON
 * format.
 */
export const FONT = {
  file: 'three@0.135.0/examples/fonts/optimer_regular.typeface.json',
  digest: 'sha384-DR1XzKG8FrjO5I2V5kjUHLaDErnnk8GtZpZgrwbFqkFFP4N2Q4R+ftMEoxSEcXOq',
};
