/*
 * Holds the pieces that the tip cards share: the status of a virtual tip, the author, the excerpt,
 * the translate button and the "see all" label. Author and translate button render nothing when
 * they do not apply, so a card can place them without asking first. The excerpt's title opens the
 * tip by itself, while the text under it lets presses through to the card.
 */
import { StyleSheet, View } from 'react-native';
import type { Translate } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import type { PublicUser } from '#/models/discussions/discussion';
import { isTranslateEnabled } from '#/models/discussions/selectors';
import { isTipsInValidation } from '#/models/tips/editing/editList';
import type { Tip } from '#/models/tips/tip';
import { getTipContent, getTipTitle } from '#/models/tips/tipContent';
import { fireAndForget } from '#/services/request/fireAndForget';
import { translateTip } from '#/services/tips/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { Touchable } from '#/views/components/buttons/Touchable';
import { WhiteFade } from '#/views/components/lists/WhiteFade';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, darkGrey500, newNeutral60 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { MarkdownRenderer } from '#/views/content/markdown/MarkdownRenderer';
import { calculateNormalContentSize } from '#/views/content/markdown/markdownStyles';
import { useOpenTip } from '#/views/tips/cards/useOpenTip';

/**
 * Goes both to the renderer and into the calculation of the excerpt's height. If the two differed,
 * the cut would no longer fall between lines.
 */
const FONT_SIZE = 14;

/** Says why the learner's own tip has no reactions and comments yet. */
export function getVirtualTipsActionStatusLabel({ tip, isVirtual }: { tip: Tip; isVirtual?: boolean }, t: Translate) {
  // This is neither a component nor a hook, so the caller passes its own t. For a tip that is not
  // virtual there is no label.
  if (!isVirtual) return undefined;
  // The word becomes the last part of the translation key, so renaming it here means renaming it
  // in the texts.
  const status = isTipsInValidation(tip) ? 'waitingForValidation' : 'beingProcessed';
  return t(`global-user:timelineWidgets.activity-tips-news-published.${status}`);
}

export function AuthorName({ author }: { author: PublicUser | undefined }) {
  const t = useTranslation();
  if (!author) return null;
  // The alias is a Text within the Text, so both run on as one line and are shortened together
  // when the space is short.
  return (
    <View style={styles.author}>
      <ProfilePicture profile={author} size={24} fallbackToAvatar />
      <Text numberOfLines={1} style={styles.byline}>
        {t('global-user:createdBy')} <Text style={styles.alias}>{author.alias}</Text>
      </Text>
    </View>
  );
}

/** The title, which opens the tip for the keyboard too, over the first lines of the text. */
export function TipExcerpt({ tip, nbrOfLines }: { tip: Tip; nbrOfLines: number }) {
  const design = useDesign();
  const open = useOpenTip(tip);
  // Markdown may consist of several blocks, so the text is cut by a fixed height and not by a
  // number of lines. A short text takes up the same height.
  const height = calculateNormalContentSize({ fontSize: FONT_SIZE, nbrOfLines });
  // The excerpt is left out when the tip has no text. The fade is height / nbrOfLines high, the
  // share of one line: were the height 60 for 3 lines, it would be 20. Links and selection are
  // off, since the excerpt takes no touches.
  return (
    <View>
      <Touchable onPress={open}>
        <Text style={styles.title}>{getTipTitle(tip)}</Text>
      </Touchable>
      {!!getTipContent(tip) && (
        <View style={[styles.excerpt, { height }]}>
          <MarkdownRenderer
            design={design}
            text={getTipContent(tip)}
            fontSize={FONT_SIZE}
            disableLinks
            selectable={false}
          />
          <WhiteFade height={height / nbrOfLines} />
        </View>
      )}
    </View>
  );
}

/** Nothing, for a tip in the learner's language. */
export function TranslateTipsButton({ tip }: { tip: Tip }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // The hook is called at each render even though it stands in a condition. Any further hook has
  // to go above this line, or it would be skipped whenever the button is hidden.
  if (!useAppSelector((state) => isTranslateEnabled(state, tip))) return null;
  // The press starts the translation and does not wait for it; the promise is left to
  // fireAndForget.
  return (
    <LinkButton
      text={t('global-user:translate')}
      textColor={newNeutral60}
      onPress={() => fireAndForget(dispatch(translateTip(tip)))}
      style={styles.translate}
    />
  );
}

/** Only a label: the whole body opens the tip. */
export function SeeAll() {
  const t = useTranslation();
  const { mainColor } = useDesign();
  // Underlined like a link, but it has no press handler and needs a parent that reacts.
  return <Text style={[styles.seeAll, { color: mainColor }]}>{t('global-user:seeAll')}</Text>;
}

/**
 * The excerpt needs the hidden overflow for its fixed height to cut anything, and pointerEvents
 * "none" so that a press on the text reaches the card behind it. The flexShrink on author and
 * byline lets a long alias give way to what stands beside it.
 */
const styles = StyleSheet.create({
  author: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  byline: { flexShrink: 1, fontSize: 12, color: darkGrey300 },
  alias: { fontWeight: 'bold', textTransform: 'capitalize', color: darkGrey500 },
  title: { fontSize: 17, lineHeight: 22, fontWeight: 'bold', color: darkGrey500 },
  excerpt: { overflow: 'hidden', pointerEvents: 'none' },
  translate: { alignSelf: 'flex-start' },
  seeAll: { fontSize: 13, textDecorationLine: 'underline' },
});
