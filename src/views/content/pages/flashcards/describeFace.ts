import type { Translate } from '#/i18n/translate';
import type { FlashCard } from '#/models/chapters/pageContents';
import { getPlainText } from '#/models/markdown/markdownNode';
import { parseMarkdown } from '#/models/markdown/parseMarkdown';

/** For those who don't see the card: what is written on it, or that it has a picture. */
export function describeFace(t: Translate, content: FlashCard['frontContent']) {
  const { children } = parseMarkdown(content?.text ?? '');
  return children.map(getPlainText).join('\n') || t('global-user:accessibilityLabel.media.picture');
}
