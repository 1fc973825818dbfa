/*
 * Runs `unzipFile` through a real store against an in-memory disk and a table of archives. The
 * helper `unzip` dispatches one unpacking and then looks up the content folder in the state, so
 * each test covers both the files written and the record made of them. `disk`, `archives` and
 * `crashReports` are shared with the fakes and are read directly for the outcome.
 */
import { lastValueFrom } from 'rxjs';
import { getUnzippedFolderLocalPath } from '#/models/offline/localPaths';
import { getUnzipData } from '#/models/offline/selectors';
import { initStore } from '#/store/initStore';
import { crashReports } from '#test/platform/crashReporter';
import { archives, disk } from '#test/platform/fileSystem';
import { unzipFile } from './unzipFile';

const ZIP = '/documents/offline/package.zip';

async function unzip({ lessonId = 'lesson', chapterId = 'page' } = {}) {
  const store = initStore();
  const zipPath = await lastValueFrom(
    store.dispatch(unzipFile({ zipLocalPath: `file://${ZIP}`, lessonId, chapterId })),
  );
  return getUnzippedFolderLocalPath(getUnzipData(store.getState(), zipPath)!);
}

it.each([
  [['index.html'], '/cache/lesson/page'],
  [['course/index.html', 'manifest.xml'], '/cache/lesson/page'],
  [['My course/index.html', 'My course/img/a.png'], '/cache/lesson/page/My%20course'],
  [['%2e%2e/index.html'], '/cache/lesson/page/%252e%252e'],
])('finds the content of %j in %s, whatever lay there before', async (entries, folder) => {
  disk.add('/cache/lesson/page/former version/index.html');
  archives.set(ZIP, { entries });

  expect(await unzip()).toBe(folder);
  // The former file would make the count one too high.
  expect(disk.size).toBe(entries.length);
});

it('tries the code page of DOS second, and reports each failure', async () => {
  archives.set(ZIP, { entries: ['index.html'], nameCharset: 'CP437' });
  expect(await unzip()).toBe('/cache/lesson/page');
  // The one report is the first attempt's; the second attempt succeeded.
  expect(crashReports).toHaveLength(1);

  archives.clear();
  await expect(unzip()).rejects.toThrow('Cannot unpack');
  // One report from before, plus one for each of the two failed attempts.
  expect(crashReports).toHaveLength(3);
});

it('lets no id lead out of the cache', async () => {
  archives.set(ZIP, { entries: ['index.html'] });

  await expect(unzip({ lessonId: '..', chapterId: 'documents' })).rejects.toThrow();
  await expect(unzip({ lessonId: '', chapterId: '' })).rejects.toThrow();
  // Slashes inside an id are escaped, so this one stays a single folder name below the lesson.
  await unzip({ chapterId: '../../documents' });
  // The whole disk is compared, which also shows that the two refused calls wrote nothing.
  expect([...disk]).toEqual(['/cache/lesson/..%2F..%2Fdocuments/index.html']);
});
