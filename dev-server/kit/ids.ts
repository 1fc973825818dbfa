import { createHash, randomBytes } from 'node:crypto';

/** The id of a seeded record: always the same for one name, such as "lesson:welcome". */
export const seedId = (name: string) => createHash('sha1').update(name).digest('hex').slice(0, 24);

export const newId = () => randomBytes(12).toString('hex');
