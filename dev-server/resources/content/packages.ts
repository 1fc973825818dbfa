import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import JSZip from 'jszip';
import { getChapterNotions } from '#/models/chapters/chapterPages';
import { orNotFound } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { lessons } from '../../seed/lessons';

const PACKAGES = path.join(__dirname, '../../media/packages');

/** The SCORM packages of `media/packages`: zipped for devices, and unpacked for browsers under the app's own origin. */
export function mountPackages({ app, db }: Platform) {
  app.get('/media/packages/:name.zip', async (request, response) => {
    const zip = new JSZip();
    for (const [name, content] of readPackage(request.params.name)) zip.file(name, content);
    response.type('zip').send(await zip.generateAsync({ type: 'nodebuffer', compression: 'DEFLATE' }));
  });

  app.get('/scorm/:ownerId/:lessonId/:chapterIdx/:file', ({ params }, response) => {
    const chapter = lessons(db).get(params.lessonId)?.chapters?.[Number(params.chapterIdx)];
    const url = getChapterNotions(chapter).find(({ scormContent }) => scormContent)?.scormContent?.url;
    const content = orNotFound(readPackage(path.basename(orNotFound(url), '.zip')).get(params.file));
    response.type(path.extname(params.file)).send(content);
  });
}

/** Its own files, the player that all of them share, and the SCORM client that the player talks through. */
function readPackage(name: string) {
  orNotFound(/^\w+$/.test(name) && existsSync(path.join(PACKAGES, name, 'imsmanifest.xml')) ? name : undefined);
  const files = ['shared', name].flatMap((folder) =>
    readdirSync(path.join(PACKAGES, folder)).map(
      (file) => [file, readFileSync(path.join(PACKAGES, folder, file), 'utf8')] as const,
    ),
  );
  const client = readFileSync(require.resolve('pipwerks-scorm-api-wrapper'), 'utf8');
  return new Map([...files, ['scorm.js', `var pipwerks = {};\n(function (exports) {\n${client}\n})(pipwerks);`]]);
}
