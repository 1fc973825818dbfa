/*
 * Joins a multiline field, the action bar and the picker of linkable content into one composer.
 * The text, the cursor and the picker's state come from `useDraft`; typing, cursor moves and
 * presses go back to it, and the picker is drawn whenever it returns one. Sending hands the stored
 * form to the host and then clears the draft. Refs reach the views, to measure the block for the
 * picker and to give the field its focus again after a press elsewhere.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { DISCUSSION_LIST_TYPE, type DiscussionListType } from '#/models/discussions/listTypes';
import { getTextToSend } from '#/models/discussions/text/draft';
import { getOwnProfileData } from '#/models/profile/selectors';
import type { Id } from '#/models/types';
import { announcer } from '#/platform/input/announcer';
import { focus } from '#/platform/input/focus';
import { useAppSelector } from '#/store/hooks';
import { TextInput } from '#/views/components/form/TextInput';
import { useLayoutMeasure } from '#/views/components/hooks/useLayoutMeasure';
import { bodyText, darkGrey100, darkGrey300, white } from '#/views/components/theme/palette';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { DiscussionActionLinkContentModal } from '../pickers/DiscussionActionLinkContentModal';
import type { PickerPosition } from '../pickers/placement';
import { DiscussionPostInputActionBar } from './DiscussionPostInputActionBar';
import { useDraft } from './useDraft';

type Props = {
  /** Gets the stored form, with its links and embeds. It is never blank. */
  onPressSend: (text: string) => void;
  /** The learner can write meanwhile, and keeps the text. */
  isSendingDisabled?: boolean;
  placeholder?: string;
  /**
   * Gets the field itself, so that a host can focus it.
   */
  customInputRef?: Ref<TextInput | null>;
  autoFocus?: boolean;
  actionModalPosition?: PickerPosition;
  /** With the content's id, says whom "@" can mention. */
  discussionType?: DiscussionListType;
  discussionTypeContentId?: Id;
  /** Of an answer. */
  discussionId?: Id;
  containerStyle?: StyleProp<ViewStyle>;
};

const LINE_HEIGHT = 22;
const PADDING = Platform.OS === 'ios' ? 5 : 6;
/**
 * The field grows from one line to four, and a longer text scrolls inside it. With a padding of 6
 * that is 22 + 12 = 34 up to 88 + 12 = 100; on iOS, with 5, it is 32 up to 98.
 */
const ONE_LINE = LINE_HEIGHT + 2 * PADDING;
const FOUR_LINES = 4 * LINE_HEIGHT + 2 * PADDING;

/** Where a comment is written. The app's root keeps it above the keyboard and inside the safe area. */
export function DiscussionPostInputItem(props: Props) {
  const { discussionType, discussionTypeContentId, discussionId } = props;
  const t = useTranslation();
  const profile = useAppSelector(getOwnProfileData);
  // A mention needs both the list's type and the content's id. In a lesson session it is off even
  // with both.
  const isUserMentionDisabled =
    !discussionType || !discussionTypeContentId || discussionType === DISCUSSION_LIST_TYPE.LESSON_SESSION;
  // The draft of an answer is kept under its discussion, that of any other comment under the
  // content. Two composers with the same place therefore share one draft, and a text outlives the
  // composer it was written in.
  const { draft, picker, ...editor } = useDraft({
    place: discussionId ?? discussionTypeContentId ?? '',
    isUserMentionDisabled,
  });

  const block = useRef<View>(null);
  const input = useRef<TextInput>(null);
  const pickerView = useRef<View>(null);
  const [measures, measure] = useLayoutMeasure(block, Boolean(picker));
  // A device's field grows by itself. A browser's has to be told.
  const [contentHeight, setContentHeight] = useState<number>();
  // This component needs a ref of its own, so the host's ref is handed the same field rather than
  // put on it directly.
  useImperativeHandle<TextInput | null, TextInput | null>(props.customInputRef, () => input.current);

  // On Android the back button hides the keyboard but leaves the field focused. Blurring it brings
  // the two back in step, and the picker goes too, as there is nothing left to type its search
  // with.
  useKeyboardHidden(() => {
    input.current?.blur();
    editor.closePicker();
  });

  // The text has to be read from the draft before `clear` empties it. Blank text isn't checked for
  // here: the action bar's button is disabled then, and that is what keeps the promise made to the
  // host.
  const send = () => {
    props.onPressSend(getTextToSend(draft));
    announcer.announce(t('global-user:comment.sending'));
    editor.clear();
    // This height was measured for the text that has gone. Left in place, it would apply again
    // from the next text's first letter until a new measure came.
    setContentHeight(undefined);
    // On a phone the keyboard would hide what was sent. In a browser the focus would go back to the page's top.
    if (IS_WEB) input.current?.focus();
    else input.current?.blur();
  };

  return (
    <View ref={block} onLayout={measure} style={[styles.block, props.containerStyle]}>
      <View style={styles.row}>
        <ProfilePicture profile={profile} size={32} fallbackToAvatar />
        <View style={styles.frame}>
          <TextInput
            ref={input}
            multiline
            {...ONE_ROW}
            autoFocus={props.autoFocus}
            allowFontScaling={false}
            value={draft.text}
            selection={editor.selection}
            placeholder={props.placeholder ?? t('global-user:chat.commentInputPlaceholders.generic')}
            placeholderTextColor={darkGrey300}
            underlineColorAndroid="transparent"
            accessibilityLabel={t('global-user:chat.commentInputAccessibility.label')}
            accessibilityHint={t('global-user:chat.commentInputAccessibility.hint')}
            onChangeText={editor.type}
            onSelectionChange={({ nativeEvent }) => editor.moveCursor(nativeEvent.selection)}
            onContentSizeChange={({ nativeEvent }) => IS_WEB && setContentHeight(nativeEvent.contentSize.height)}
            // The picker is drawn at the far end of the page: Tab goes on from there.
            onKeyPress={({ nativeEvent }) => {
              if (nativeEvent.key === 'Tab' && pickerView.current) focus.moveTo(pickerView.current);
            }}
            style={[styles.field, !!draft.text && { height: contentHeight }]}
          />
        </View>
      </View>
      <DiscussionPostInputActionBar
        canSend={draft.textMarkdown.trim() !== '' && !props.isSendingDisabled}
        linkedContentType={picker?.contentType}
        isUserMentionDisabled={isUserMentionDisabled}
        onPressLinkContent={(contentType) => {
          // In a browser the press takes the focus from the field. It goes back there because what
          // is typed after the marker is what the picker searches for.
          input.current?.focus();
          editor.togglePicker(contentType);
        }}
        onPressSend={send}
      />
      {picker && (
        <DiscussionActionLinkContentModal
          ref={pickerView}
          linkedContentType={picker.contentType}
          searchTextValue={picker.value}
          position={props.actionModalPosition}
          initialInputHeight={ONE_LINE}
          inputContainerMeasures={measures}
          discussionType={discussionType}
          discussionTypeContentId={discussionTypeContentId}
          onContentModalTabChange={(tab) => {
            input.current?.focus();
            editor.selectTab(tab);
          }}
          onClose={() => {
            input.current?.focus();
            editor.closePicker();
          }}
          onSelectItemToLink={(linkable) => {
            input.current?.focus();
            editor.link(linkable);
          }}
        />
      )}
    </View>
  );
}

/**
 * Subscribes once for the component's whole life. The effect event calls the latest listener, so
 * closing the picker refers to the current draft, although the effect isn't run again at each
 * letter.
 */
function useKeyboardHidden(listener: () => void) {
  const onHidden = useEffectEvent(listener);
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => onHidden());
    return () => subscription.remove();
  }, []);
}

/**
 * `ONE_ROW` and `styles` read this while the module loads, so it has to stay above them.
 */
const IS_WEB = Platform.OS === 'web';

/**
 * A browser's text area is two rows high by default, which would make an empty field higher than
 * one line.
 */
const ONE_ROW = IS_WEB ? { rows: 1 } : undefined;

/**
 * The radius is half of one line's height, 17 for 34, which makes a one-line field fully round at
 * its ends. It stays the same as the field grows.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 14, paddingTop: 8, paddingBottom: 4, backgroundColor: white },
  pinned: { borderTopWidth: IS_WEB ? 1 : StyleSheet.hairlineWidth, borderColor: darkGrey100 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  frame: { flex: 1, borderWidth: 1, borderColor: darkGrey100, borderRadius: ONE_LINE / 2 },
  field: {
    minHeight: ONE_LINE,
    maxHeight: FOUR_LINES,
    paddingHorizontal: 12,
    paddingTop: PADDING,
    paddingBottom: PADDING,
    borderRadius: ONE_LINE / 2,
    fontSize: 16,
    lineHeight: LINE_HEIGHT,
    color: bodyText,
  },
});

/** For a composer at the foot of a list. */
export const pinnedComposerStyle = styles.pinned;
