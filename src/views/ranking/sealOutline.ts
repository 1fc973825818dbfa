type Seal = { x: number; y: number; radius: number; points: number; depth: number };

/** The corners of a seal, as an SVG polygon takes them. `depth` is how far the notches go in. */
export const sealOutline = ({ x, y, radius, points, depth }: Seal) =>
  Array.from({ length: points * 2 }, (_, corner) => {
    const angle = (corner * Math.PI) / points;
    const distance = corner % 2 === 0 ? radius : radius - depth;
    return `${(x + distance * Math.sin(angle)).toFixed(2)},${(y - distance * Math.cos(angle)).toFixed(2)}`;
  }).join(' ');
