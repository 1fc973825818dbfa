/*
 * Edits the SCORM package of a page, both the page's own in `scormContent` and those per language
 * in `scormContent_i18n`. Edits of the page's own package go through `inScorm`, which changes some
 * fields and keeps the rest. An upload takes two steps: first the file and its type are stored,
 * then what the server found in it is written by way of `toLocation`. For a language the first
 * step also creates the entry that the second looks up, so the order matters.
 */
import type { ContentPage } from '#/models/chapters/chapter';
import type { ScormContent } from '#/models/chapters/pageContents';
import { type PageAddress, withPage } from '#/models/creator/editor/addresses';
import { type Change, change, changeWhere } from '#/models/creator/editor/change';
import { append } from '#/models/creator/editor/lists';
import { getLessonById } from '#/models/creator/lessons/lessonSelectors';
import { withTranslation } from '#/models/helpers/translatedValues';
import type { Thunk } from '#/store/types';
import { atPage, onPage } from './edits';
import { type UpdateLocalLessonAction, updateLocalLesson } from './updateLocalLesson';

type Upload = Pick<ScormContent, 'file' | 'type'>;

/** What the server has found in an uploaded package. */
type ScormInfos = { readonly scoHtmlHref?: string; readonly launchUrl?: string };

/**
 * An upload without a type is stored as a package.
 */
export const updateScormContent = atPage(({ file, type = 'package' }: Upload) => inScorm({ file, type }));
export const updateScormInfos = onPage((infos: ScormInfos, url: string) => inScorm(toLocation(infos, url)));
export const updateScormValidationThreshold = onPage((validationThreshold: number) => inScorm({ validationThreshold }));
export const updateScormCloseButtonPosition = onPage((closeButtonPosition: string) => inScorm({ closeButtonPosition }));
export const showControlsInScormModule = onPage((showControls: boolean) => inScorm({ showControls }));

/** What is no number, such as an emptied field, removes the score. */
export const updateScormMaxScore = atPage(({ maxScore }: { maxScore: string | number }) => {
  // Parsing stops at the first character that is no digit: '80.5' gives 80 and '' gives NaN.
  // Testing for NaN and not for a falsy value lets a score of 0 through.
  const scormMaxScore = Number.parseInt(String(maxScore), 10);
  return inScorm({ scormMaxScore: Number.isNaN(scormMaxScore) ? undefined : scormMaxScore });
});

/**
 * One user agent is kept for each platform; setting one leaves the others.
 */
export const updateScormUserAgent = atPage(({ useragent, platform }: { useragent: string; platform: string }) =>
  inScorm(({ useragents }) => ({ useragents: { ...useragents, [platform]: useragent } })),
);

/** Switches the permission on or off. */
export const updateScormDevicePermissionAsked = atPage(({ permissionKey }: { permissionKey: string }) =>
  inScorm(({ devicePermissionsToAsk: asked }) => ({
    devicePermissionsToAsk: asked?.includes(permissionKey)
      ? asked.filter((key) => key !== permissionKey)
      : append(asked, permissionKey),
  })),
);

/** A language's first package starts with the settings of the page's own. */
export const updateScormContentInLocale = atPage(
  ({ scormLocale, file, type }: Upload & { scormLocale: string }) =>
    ({ scormContent, scormContent_i18n: packages }) => {
      // The list may hold empty entries, hence the optional access.
      const existing = packages?.find((entry) => entry?.lang === scormLocale);
      // The test is on the entry, not on its value, so the page's settings are used only while the
      // language has no entry. From then on the two packages are edited apart.
      const value = change(existing ? existing.value : scormContent, { file, type });
      return { scormContent_i18n: withTranslation(packages, scormLocale, value) };
    },
);

/** It follows an upload, during which the lesson may have changed: so it edits the store's copy, not the given one. */
export const updateScormInfosInLocale =
  ({
    scormInfos,
    scormUrl,
    scormLocale,
    ...address
  }: PageAddress & { scormInfos: ScormInfos; scormUrl: string; scormLocale: string }): Thunk<UpdateLocalLessonAction> =>
  (dispatch, getState) => {
    // Falls back on the given lesson when the store does not hold it.
    const lesson = getLessonById(getState(), address.lesson._id) ?? address.lesson;
    // `lesson` comes after the spread so that it overrides the older one in `address`. Only an
    // entry of this language is changed; `updateScormContentInLocale` must have made it before.
    const edited = withPage({ ...address, lesson }, ({ scormContent_i18n }) => ({
      scormContent_i18n: changeWhere(
        scormContent_i18n,
        (entry) => entry?.lang === scormLocale,
        ({ value }) => ({ value: change(value, toLocation(scormInfos, scormUrl)) }),
      ),
    }));
    return dispatch(updateLocalLesson(edited));
  };

/**
 * `how` is either plain fields or a function of the present package, as the edits of user agents
 * and permissions need.
 */
const inScorm =
  (how: Change<ScormContent>): Change<ContentPage> =>
  ({ scormContent }) => ({ scormContent: change(scormContent, how) });

/**
 * The address is stored twice, and `file` now holds only that address in place of what was
 * uploaded. A field that the server did not find is undefined.
 */
const toLocation = ({ scoHtmlHref, launchUrl }: ScormInfos, url: string): ScormContent => ({
  indexName: scoHtmlHref,
  file: { url },
  url,
  launchUrl,
});
