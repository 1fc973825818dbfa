/** For whoever edits the labels: a click on the model asks for a new one there, and the others can be dragged. */
export const AUTHORING_SCRIPT = `
function startAuthoring() {
  const contact = new THREE.Mesh(new THREE.SphereGeometry(0.25), new THREE.MeshBasicMaterial({ color: 'red' }));
  const cone = new THREE.ConeGeometry(0.25, 1, 4).rotateX(Math.PI / 2);
  const arrow = new THREE.Mesh(cone, new THREE.MeshBasicMaterial({ color: 'green' }));
  const markers = new THREE.Group().add(contact, arrow);
  markers.visible = false;
  scene.add(markers);

  const drag = new THREE.DragControls(discs, camera, renderer.domElement);
  let pointed, glows = [], isDragging = false;
  const setMoving = (isMoving) => {
    drag.enabled = isMoving;
    orbit.enabled = !isMoving;
    renderer.domElement.style.cursor = isMoving ? 'grab' : 'crosshair';
  };
  setMoving(false);

  function point(hit) {
    for (const [emissive, former] of glows.reverse()) emissive.setHex(former);
    glows = [];
    pointed = hit && hit.face && hit.object;
    markers.visible = Boolean(pointed);
    if (!pointed) return;

    const normal = hit.face.normal.clone().transformDirection(pointed.matrixWorld);
    contact.position.copy(hit.point);
    arrow.position.copy(hit.point).addScaledVector(normal, modelSize / 8);
    arrow.lookAt(arrow.position.clone().add(normal));
    for (const marker of markers.children) marker.scale.setScalar(modelSize / 16);
    for (const { emissive } of [].concat(pointed.material)) {
      if (!emissive) continue;
      glows.push([emissive, emissive.getHex()]);
      emissive.setHex(0xffff55);
    }
  }

  window.addEventListener('pointermove', (event) => {
    if (isDragging || !model) return;
    point(hitAt(event, [model]));
    if (event.buttons === 0) setMoving(!pointed && Boolean(hitAt(event, discs)));
  });
  window.addEventListener('pointerup', () => setMoving(false));
  window.addEventListener('click', () => {
    const { x, y, z } = arrow.position;
    if (pointed) postToApp({ message: 'add a label', point: { x, y, z }, objectName: pointed.name });
  });
  drag.addEventListener('dragstart', () => {
    isDragging = true;
    renderer.domElement.style.cursor = 'grabbing';
  });
  drag.addEventListener('dragend', ({ object }) => {
    isDragging = false;
    const { x, y, z } = object.position;
    postToApp({ message: 'onUpdateLabelPosition', ...object.userData, newLabelPosition: { x, y, z } });
  });
}
`;
