/** The numbered discs, and what a tap on them reports. */
export const LABELS_SCRIPT = `
const discs = [];
const fontData = fetch(SETTINGS.font.url, { integrity: SETTINGS.font.digest }).then((answer) => answer.json());

async function setLabels({ labels, labelsSize, labelsTextColor, labelsPastilleColor }) {
  const font = new THREE.FontLoader().parse(await fontData);
  for (const disc of discs.splice(0)) {
    scene.remove(disc);
    disc.traverse((mesh) => mesh.geometry.dispose());
  }

  labels.forEach(({ x, y, z }, labelIndex) => {
    const digits = new THREE.TextGeometry(String(labelIndex + 1), { font, size: labelsSize, height: 0.0001 * modelSize });
    digits.computeBoundingSphere();
    digits.translate(-digits.boundingSphere.radius, 0, 0).computeBoundingBox();
    const number = new THREE.Mesh(digits, new THREE.MeshBasicMaterial({ color: labelsTextColor }));
    // Only the disc is pointed at and dragged, and the number with it.
    number.raycast = () => {};

    const size = digits.boundingBox.getSize(new THREE.Vector3());
    const middle = digits.boundingBox.getCenter(new THREE.Vector3());
    const circle = new THREE.CircleGeometry(Math.max(size.x, size.y), 32).translate(middle.x, middle.y, -0.001);
    const disc = new THREE.Mesh(circle, new THREE.MeshBasicMaterial({ color: labelsPastilleColor }));
    disc.userData = { labelIndex };
    disc.position.set(x, y, z);
    scene.add(disc.add(number));
    discs.push(disc);
  });
}

function turnLabels() {
  for (const disc of discs) {
    disc.scale.setScalar(modelSize / Math.sqrt(3));
    disc.quaternion.copy(camera.quaternion);
  }
}

function startViewing() {
  window.addEventListener('pointerdown', () => postToApp({ message: 'displayNothing' }));
  window.addEventListener('click', (event) => {
    const hit = hitAt(event, discs);
    postToApp(hit ? { message: 'displayLabel', ...hit.object.userData } : { message: 'displayNothing' });
  });
}
`;
