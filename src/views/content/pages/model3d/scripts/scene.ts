/** The renderer, the camera and the lights, and how they are fitted to a model. */
export const SCENE_SCRIPT = `
const INITIAL_CAMERA_POSITION_BASED_ON_OBJECT_SCALE = 2;
const CAMERA_MIN_DISTANCE_FACTOR_BASED_ON_OBJECT_SCALE = 0.2;
const CAMERA_MAX_DISTANCE_FACTOR_BASED_ON_OBJECT_SCALE = 21;

let renderer, scene, camera, orbit, ambientLight, pointLight, model;
let modelSize = 1;

function createScene() {
  renderer = new THREE.WebGLRenderer({ antialias: true, precision: 'highp' });
  renderer.setPixelRatio(1);
  renderer.toneMappingExposure = 1;
  renderer.outputEncoding = THREE.sRGBEncoding;
  document.body.appendChild(renderer.domElement);

  scene = new THREE.Scene();
  if (SETTINGS.environmentUrl) {
    new THREE.TextureLoader().load(SETTINGS.environmentUrl, (texture) => {
      texture.mapping = THREE.EquirectangularReflectionMapping;
      texture.encoding = THREE.sRGBEncoding;
      scene.environment = texture;
    });
  }

  camera = new THREE.PerspectiveCamera(45, 1, 0.01, 10000);
  camera.position.set(0, 200, 700);
  fitWindow();
  window.addEventListener('resize', fitWindow);

  orbit = new THREE.OrbitControls(camera, renderer.domElement);
  Object.assign(orbit, { minPolarAngle: -Math.PI / 6, maxPolarAngle: Math.PI / 2, minDistance: 0.5, maxDistance: 10 });

  ambientLight = new THREE.AmbientLight(0x808080);
  pointLight = new THREE.PointLight(0x808080, 2, 2000);
  pointLight.position.set(50, 500, 300);
  scene.add(ambientLight, pointLight);

  // A browser has few contexts, and would keep this one until it collects the page.
  window.addEventListener('pagehide', () => renderer.forceContextLoss());
}

function fitWindow() {
  renderer.setSize(window.innerWidth, window.innerHeight);
  camera.aspect = window.innerWidth / window.innerHeight;
  // The field of view is measured upright: a narrow window would cut off the sides.
  camera.zoom = Math.min(1, 1.25 * camera.aspect);
  camera.updateProjectionMatrix();
}

function showModel(object) {
  const box = new THREE.Box3().setFromObject(object);
  if (box.isEmpty()) throw new Error('The file holds no model');
  model = object;
  modelSize = Math.max(...box.getSize(new THREE.Vector3()).toArray());

  camera.position.setLength(INITIAL_CAMERA_POSITION_BASED_ON_OBJECT_SCALE * modelSize);
  camera.near = CAMERA_MIN_DISTANCE_FACTOR_BASED_ON_OBJECT_SCALE * modelSize;
  camera.far = CAMERA_MAX_DISTANCE_FACTOR_BASED_ON_OBJECT_SCALE * modelSize;
  camera.updateProjectionMatrix();
  box.getCenter(orbit.target);
  Object.assign(orbit, { minDistance: modelSize, maxDistance: camera.far });
  orbit.update();
  pointLight.position.setLength(2 * modelSize);
  pointLight.distance = 4 * modelSize;
  scene.add(model);

  requestAnimationFrame(() => postToApp({ message: 'object has been loaded' }));
  renderer.setAnimationLoop(() => {
    turnLabels();
    renderer.render(scene, camera);
  });
}

function setLightColor(color) {
  ambientLight.color.set(color);
  pointLight.color.set(color);
}

function setBackgroundColor(color) {
  scene.background = new THREE.Color(color);
  renderer.setClearColor(scene.background);
}

/** The nearest of the objects under the pointer. */
function hitAt(event, objects) {
  const ray = new THREE.Raycaster();
  const x = (event.clientX / window.innerWidth) * 2 - 1;
  const y = 1 - (event.clientY / window.innerHeight) * 2;
  ray.setFromCamera({ x, y }, camera);
  return ray.intersectObjects(objects, true)[0];
}
`;
