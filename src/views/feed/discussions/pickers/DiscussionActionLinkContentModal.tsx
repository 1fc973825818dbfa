import { type Ref, useId } from 'react';
import { Platform, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DiscussionListType } from '#/models/discussions/listTypes';
import {
  CONTENT_TYPE,
  type ContentTab,
  type Linkable,
  type LinkableType,
} from '#/models/discussions/text/linkedContent';
import type { Id } from '#/models/types';
import { useAndroidBackHandler } from '#/views/components/hooks/useAndroidBackHandler';
import type { Measures } from '#/views/components/hooks/useLayoutMeasure';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey100, white } from '#/views/components/theme/palette';
import { ContentLinkModalTabs } from './ContentLinkModalTabs';
import { DiscussionUserMentionList } from './DiscussionUserMentionList';
import { getAreasAround, type PickerPosition, POSITION, placeBox, withinSafeArea } from './placement';

type Props = {
  ref?: Ref<View>;
  linkedContentType: LinkableType;
  searchTextValue: string;
  position?: PickerPosition;
  initialInputHeight: number;
  inputContainerMeasures: Measures | undefined;
  discussionType?: DiscussionListType;
  discussionTypeContentId?: Id;
  onClose: () => void;
  onContentModalTabChange: (tab: ContentTab) => void;
  onSelectItemToLink: (linkable: Linkable) => void;
};

/** Offers what a "#" or an "@" can link. It leaves the focus, and so the keyboard, with the composer. */
export function DiscussionActionLinkContentModal({ ref, ...props }: Props) {
  const { linkedContentType, searchTextValue, discussionType, discussionTypeContentId, onClose } = props;
  const { position = POSITION.TOP, inputContainerMeasures, onSelectItemToLink } = props;
  const name = useId();
  const insets = useSafeAreaInsets();
  const areaHeight = useWindowDimensions().height - insets.top - insets.bottom;
  const block = inputContainerMeasures && withinSafeArea(inputContainerMeasures, insets);
  useAndroidBackHandler(() => {
    onClose();
    return true;
  });

  // On a device it takes all the room above a composer that sits on the keyboard.
  const floats = Platform.OS === 'web' || position === POSITION.BOTTOM;
  const place = floats
    ? block && [styles.box, placeBox({ block, position, lineHeight: props.initialInputHeight, areaHeight })]
    : [styles.cover, { bottom: (block?.height ?? 0) + 1 }];
  if (!place) return null;

  return (
    <LoggedPortal name={name} onFailure={onClose}>
      {floats &&
        block &&
        Object.entries(getAreasAround(block)).map(([side, area]) => (
          <Pressable key={side} accessible={false} tabIndex={-1} onPress={onClose} style={[styles.outside, area]} />
        ))}
      <View ref={ref} style={[styles.picker, place]}>
        {linkedContentType !== CONTENT_TYPE.USER ? (
          <ContentLinkModalTabs
            searchText={searchTextValue}
            selectedTab={linkedContentType}
            onContentModalTabChange={props.onContentModalTabChange}
            onSelectCapsule={(content) => onSelectItemToLink({ contentType: CONTENT_TYPE.LESSON, content })}
            onSelectTips={(content) => onSelectItemToLink({ contentType: CONTENT_TYPE.TIPS, content })}
          />
        ) : (
          discussionType &&
          !!discussionTypeContentId && (
            <DiscussionUserMentionList
              searchText={searchTextValue}
              discussionType={discussionType}
              discussionTypeContentId={discussionTypeContentId}
              onSelectUser={(content) => onSelectItemToLink({ contentType: CONTENT_TYPE.USER, content })}
            />
          )
        )}
      </View>
    </LoggedPortal>
  );
}

const styles = StyleSheet.create({
  outside: { position: 'absolute', cursor: 'auto' },
  picker: { position: 'absolute', overflow: 'hidden', backgroundColor: white },
  box: { borderWidth: 1, borderColor: darkGrey100, borderRadius: 10, ...elevationStyles.lvl3 },
  cover: { top: 0, left: 0, right: 0 },
});
