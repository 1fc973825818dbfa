import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { isAppActive, isUsingMedia } from '#/models/app-context/selectors';
import type { Chapter } from '#/models/chapters/chapter';
import { getChapterBackgroundSoundUrl } from '#/models/chapters/chapterPages';
import { holdSound, type Sound } from '#/platform/audio/sound';
import { useAppSelector } from '#/store/hooks';

/** Loops the chapter's sound, and is silent while a video or a podcast plays. */
export function ChapterBackgroundSound({ chapter }: { chapter: Chapter | undefined }) {
  const url = getChapterBackgroundSoundUrl(chapter);
  return useIsFocused() && url ? <Loop key={url} url={url} /> : null;
}

function Loop({ url }: { url: string }) {
  const isAudible = useAppSelector((state) => isAppActive(state) && !isUsingMedia(state));
  const [sound, setSound] = useState<Sound>();

  useEffect(() => {
    const held = holdSound(url).subscribe({ next: setSound, error: console.warn });
    return () => held.unsubscribe();
  }, [url]);

  useEffect(() => {
    sound?.setLooping(true);
    if (isAudible) sound?.play();
    else sound?.pause();
  }, [sound, isAudible]);

  return null;
}
