/*
 * Draws the row of buttons under a comment field: those that link content, then the one that
 * sends. It holds no state: the host says which picker is open and whether sending is possible,
 * and gets the presses back. The lesson button is always there, while the tips button depends on a
 * right read from the store and the mention button on the host.
 */
import SendHorizontal from 'lucide-react-native/icons/send-horizontal';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { CONTENT_TYPE, type LinkableType } from '#/models/discussions/text/linkedContent';
import { canUserPostAnyTipsGlobally } from '#/models/tips/postingRights';
import { useAppSelector } from '#/store/hooks';
import { IconButton } from '#/views/components/buttons/IconButton';
import { lineIcon } from '#/views/components/icons/icon';
import { newNeutral20, newNeutral50 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LINK_ICONS } from './linkIcons';

type Props = {
  /**
   * Both disables the send button and greys it, so the host can rely on `onPressSend` not coming
   * from a press while this is false.
   */
  canSend: boolean;
  /** The picker that is open. */
  linkedContentType: LinkableType | undefined;
  isUserMentionDisabled: boolean;
  onPressLinkContent: (contentType: LinkableType) => void;
  onPressSend: () => void;
};

const SendIcon = lineIcon(SendHorizontal);

export function DiscussionPostInputActionBar(props: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const canLinkTips = useAppSelector(canUserPostAnyTipsGlobally);

  // A plain function that returns an element, not a component. Defined as a component in here, it
  // would be a new type at each render and its button would be mounted again, losing the focus.
  // The colour shows which picker is open, and `aria-expanded` tells it to screen readers.
  const linkButton = (contentType: LinkableType, label: string) => (
    <IconButton
      {...LOOK}
      Icon={LINK_ICONS[contentType]}
      accessibilityLabel={label}
      aria-expanded={props.linkedContentType === contentType}
      fill={props.linkedContentType === contentType ? mainColor : newNeutral50}
      onPress={() => props.onPressLinkContent(contentType)}
    />
  );

  return (
    <View style={styles.row}>
      {linkButton(CONTENT_TYPE.LESSON, t('global-user:accessibilityLabel.comments.linkLesson'))}
      {canLinkTips && linkButton(CONTENT_TYPE.TIPS, t('global-user:accessibilityLabel.comments.linkTip'))}
      {!props.isUserMentionDisabled &&
        linkButton(CONTENT_TYPE.USER, t('global-user:accessibilityLabel.comments.mention'))}
      <IconButton
        {...LOOK}
        Icon={SendIcon}
        accessibilityLabel={t('global-user:comment.sendMessage')}
        disabled={!props.canSend}
        fill={props.canSend ? mainColor : newNeutral20}
        onPress={props.onPressSend}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  button: { padding: 6 },
  icon: { width: 20, height: 20 },
});

/**
 * Has to stay below `styles`, which it reads while the module loads.
 */
const LOOK = { hitSlop: 0, style: styles.button, iconStyle: styles.icon };
