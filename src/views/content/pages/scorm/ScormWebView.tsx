import { type Ref, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Notion } from '#/models/chapters/chapter';
import { getNotionScormIndexName } from '#/models/chapters/notions';
import { getScormUserAgent } from '#/models/chapters/userAgents';
import { getPreferedLocale } from '#/models/language/selectors';
import { getContentSettings } from '#/models/launch/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getScormData } from '#/models/progress/trackings';
import { getDisplayName, getUserId } from '#/models/user/selectors';
import { getDefaultUserAgent, WebView, type WebViewHandle, type WebViewProps } from '#/platform/web-view/WebView';
import { useAppStore } from '#/store/hooks';
import { getScormPage } from './getScormPage';

export type ScormPlayerProps = {
  lesson: Lesson;
  notion: Notion;
  view: Ref<WebViewHandle>;
  /** The attempt as it stands. */
  getRecord: () => LessonActive | undefined;
  onMessage: (text: string) => void;
};

type Props = ScormPlayerProps &
  Pick<WebViewProps, 'onError' | 'onShouldStartLoadWithRequest'> & {
    /** Where the unpacked package is served. For another one, give the component a new `key`. */
    baseUrl: string;
  };

/** Its page is made once: every write of the package changes the record, and must not load it anew. */
export function ScormWebView({ notion, view, getRecord, baseUrl, ...listeners }: Props) {
  const t = useTranslation();
  const store = useAppStore();
  const title = notion.name || t('global-user:scorm.isLoadingTitle');
  const [userAgent, setUserAgent] = useState<string>();

  const [html] = useState(() => {
    const state = store.getState();
    const { completion, success, ...stored } = getScormData(getRecord(), notion);
    return getScormPage({
      title,
      entryUrl: `${baseUrl}/${getNotionScormIndexName(notion) ?? 'index.html'}`,
      baseDomain: Platform.OS === 'web' ? getContentSettings(state).scormBaseDomain : undefined,
      data: {
        success_status: success,
        completion_status: completion,
        suspend_data: stored.suspend_data,
        lesson_location: stored.lesson_location,
        score: stored.score,
        progression: stored.progression,
        alias: getDisplayName(state),
        student_id: getUserId(state),
        locale: getPreferedLocale(state),
      },
    });
  });

  useEffect(() => {
    getDefaultUserAgent().then((defaultUserAgent) =>
      setUserAgent(getScormUserAgent({ notion, defaultUserAgent, platform: Platform.OS })),
    );
  }, [notion]);

  if (!userAgent) return null;
  return (
    <WebView
      {...listeners}
      ref={view}
      source={{ html, baseUrl }}
      title={title}
      userAgent={userAgent}
      allowFileAccess
      allowUniversalAccessFromFileURLs
      cacheEnabled={false}
      bounces={false}
      scalesPageToFit
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      mediaCapturePermissionGrantType="grantIfSameHostElsePrompt"
      sharedCookiesEnabled
    />
  );
}
