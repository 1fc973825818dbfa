/*
 * Draws the bar at the top of a track's page, with a way out, a title and a search.
 * `TrackPageHeader` picks the layout by screen size: the small one hides the search behind a
 * button, the large one keeps the field in view. The search text belongs to the caller, which gets
 * changes through `onSearch` and `onResetValue` and hands the text back as `searchValue`. Both
 * layouts leave the choice of exit to `WayOut`, which decides by integration type.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import { getIntegrationType } from '#/models/launch/selectors';
import type { Track } from '#/models/tracks/track';
import { goBack } from '#/navigation/navigationService';
import { finishLmsSession } from '#/services/host-bridge/finishLmsSession';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { IconButton } from '#/views/components/buttons/IconButton';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { NavSearchIcon } from '#/views/components/icons/NavSearchIcon';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { RoundedSearchInput } from '#/views/components/search/RoundedSearchInput';
import { SearchField } from '#/views/components/search/SearchField';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';

type Props = {
  /**
   * While this is undefined, the title is drawn empty and keeps its place.
   */
  track: Track | undefined;
  design: Design;
  searchValue: string;
  onSearch: (text: string) => void;
  onResetValue: () => void;
  /** The page stands in place of the home: there is nowhere to go back to. */
  isIntroduction?: boolean;
};

export function TrackPageHeader(props: Props) {
  const isLarge = useAppSelector(isLargeScreen);
  return isLarge ? <TrackPageHeaderLarge {...props} /> : <TrackPageHeaderSmall {...props} />;
}

function TrackPageHeaderSmall(props: Props) {
  const { track, design, onResetValue } = props;
  const t = useTranslation();
  const isInLms = useAppSelector(getIntegrationType) === 'sco-track';
  // The field starts open if the header mounts with a search under way, so the text in force can
  // be seen. `searchValue` is read for this only at mount; afterwards only `toggle` opens or
  // closes the field.
  const [isOpen, setIsOpen] = useState(props.searchValue !== '');

  // The reset runs in both directions. On closing it is essential: otherwise the lessons would
  // stay filtered by a text that is no longer on screen.
  const toggle = () => {
    onResetValue();
    setIsOpen(!isOpen);
  };

  return (
    <HeaderContainer>
      {isOpen ? (
        <View style={styles.field}>
          <SearchField autoFocus value={props.searchValue} onChange={props.onSearch} />
        </View>
      ) : (
        <>
          <View style={styles.side}>
            <WayOut {...props} />
          </View>
          <Text role="heading" numberOfLines={2} style={[styles.title, styles.centred]}>
            {track?.title}
          </Text>
        </>
      )}
      {!isInLms && (
        <IconButton
          Icon={isOpen ? CloseIcon : NavSearchIcon}
          accessibilityLabel={t(isOpen ? 'global-user:close' : 'global-user:search.search')}
          fill={design.mainColor}
          hitSlop={10}
          onPress={toggle}
          iconStyle={styles.icon}
          style={styles.button}
        />
      )}
    </HeaderContainer>
  );
}

/**
 * The title appears here only on an introduction page. The search field has an automatic left
 * margin, so it keeps to the right whether or not the title or the way out is drawn.
 */
function TrackPageHeaderLarge(props: Props) {
  return (
    <HeaderContainer style={styles.large}>
      <WayOut {...props} />
      {props.isIntroduction && (
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {props.track?.title}
        </Text>
      )}
      <RoundedSearchInput
        hideSubmitButton
        design={props.design}
        value={props.searchValue}
        onChange={props.onSearch}
        onReset={props.onResetValue}
        style={styles.roundedField}
      />
    </HeaderContainer>
  );
}

/** In an LMS, leaving ends its session. A page that is locked to its track has no way out. */
function WayOut({ design, isIntroduction }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const integrationType = useAppSelector(getIntegrationType);

  // This test has to come before the next one. An introduction page inside the LMS would otherwise
  // return null and lose the button that ends the session.
  if (integrationType === 'sco-track') {
    return (
      <RoundedButton
        look="primary"
        text={t('global-user:terminate')}
        onPress={() => dispatch(finishLmsSession())}
        btnStyle={styles.terminate}
      />
    );
  }
  // Going back is offered only when neither condition holds, since `goBack` needs a page to return
  // to.
  if (isIntroduction || integrationType === 'web-track-locked') return null;
  return (
    <IconButton
      Icon={CloseIcon}
      accessibilityLabel={t('global-user:close')}
      fill={design.mainColor}
      onPress={goBack}
      iconStyle={styles.icon}
      style={styles.button}
    />
  );
}

/**
 * `side` is at least 50 wide, the same as `button`, so the title of the small layout stays centred
 * even when `WayOut` draws nothing. The negative `outlineOffset` draws the focus outline inside
 * the button's box.
 */
const styles = StyleSheet.create({
  large: { justifyContent: 'flex-start' },
  side: { minWidth: 50 },
  field: { flex: 1, paddingLeft: 16 },
  roundedField: { marginLeft: 'auto', marginRight: 20 },
  title: { flex: 1, paddingHorizontal: 20, fontSize: 16, lineHeight: 18, fontWeight: 'bold', color: bodyText },
  centred: { paddingHorizontal: 8, textAlign: 'center' },
  button: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center', outlineOffset: -2 },
  icon: { width: 20, height: 20 },
  terminate: { marginLeft: 10, paddingHorizontal: 16 },
});
