import { createHash, randomBytes } from 'node:crypto';

/** The id of a seeded record: always the same for one name, such as "lesson:welcome". */
export const seedId = (name: string) => createHash('sha1').update(name).digest('hex').slice(0, 24);

/** Later ones sort behind earlier ones, as on the platform. */
export const newId = () => Date.now().toString(16).padStart(12, '0') + randomBytes(6).toString('hex');
