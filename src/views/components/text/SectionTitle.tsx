/*
 * Draws section headings: a coloured bar beside a title, with an optional subtitle and a further
 * line below. `TitleWithShowMore` puts the same heading in a row with a link at the far end, and
 * hands its own properties on to it. Styles given by the caller come last in each list, so they
 * win over the defaults and over the separate colour properties.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { LinkButton } from '../buttons/LinkButton';
import type { IconComponent } from '../icons/icon';
import { bodyText, labelText } from '../theme/palette';
import { Text } from './Text';

type SectionTitleProps = {
  title?: ReactNode;
  subtitle?: string;
  additionalText?: string;
  /**
   * Drawn only along with `additionalText`, and filled with `barColor`.
   */
  IconAdditional?: IconComponent;
  /** Drawn instead of `title`. */
  TitleComponent?: ComponentType<{ style: StyleProp<TextStyle> }>;
  barColor?: string;
  titleColor?: string;
  subtitleColor?: string;
  additionalTextColor?: string;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  additionalTextStyle?: StyleProp<TextStyle>;
  barStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  additionalIconStyle?: StyleProp<ViewStyle>;
};

export function SectionTitle(props: SectionTitleProps) {
  const { subtitle, additionalText, IconAdditional, TitleComponent, barColor } = props;
  const { titleColor = bodyText, subtitleColor = labelText, additionalTextColor = '#999999' } = props;
  // With a subtitle the title shrinks to its size, from 20 to 16, and stays bold, since the
  // subtitle's style sets no weight. The order matters: `styles.subtitle` has to follow
  // `styles.title` to override it.
  const titleStyle = [styles.title, !!subtitle && styles.subtitle, { color: titleColor }, props.titleStyle];

  return (
    <View style={[styles.row, props.containerStyle]}>
      <ColoredSideBar barColor={barColor} barBaseStyle={{ height: subtitle ? 26 : 22 }} barStyle={props.barStyle} />
      <View style={styles.shrinking}>
        {TitleComponent ? (
          <TitleComponent style={titleStyle} />
        ) : (
          <Text role="heading" {...{ 'aria-level': 2 }} style={titleStyle}>
            {props.title}
          </Text>
        )}
        {subtitle ? (
          <Text style={[styles.subtitle, { color: subtitleColor }, props.subtitleStyle]}>{subtitle}</Text>
        ) : null}
        {additionalText ? (
          <View style={styles.row}>
            {IconAdditional && <IconAdditional fill={barColor} style={[styles.icon, props.additionalIconStyle]} />}
            <Text style={[styles.additional, { color: additionalTextColor }, props.additionalTextStyle]}>
              {additionalText}
            </Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

type TitleWithShowMoreProps = SectionTitleProps & {
  /**
   * Without it there is no link, whatever the other properties say.
   */
  onShowMorePress?: () => void;
  /**
   * Hides the link while the handler stays in place.
   */
  hideShowMore?: boolean;
  showMoreLabel?: string;
  /**
   * Goes into the link's label. Missing or 0, the label has no number.
   */
  nbrOfRemainingItems?: number;
  showMoreBtnTextColor?: string;
  showMoreLabelStyle?: StyleProp<TextStyle>;
  /**
   * For the heading inside the row, while `containerStyle` is for the whole row.
   */
  titleContainerStyle?: StyleProp<ViewStyle>;
};

export function TitleWithShowMore(props: TitleWithShowMoreProps) {
  const { onShowMorePress, nbrOfRemainingItems: count = 0 } = props;
  const t = useTranslation();
  // The caller's label comes first, and an empty one counts as none. Otherwise 3 remaining items
  // give the text with the count, and 0 gives the plain one.
  const label =
    props.showMoreLabel || (count > 0 ? t('global-user:showMoreWithCount', { count }) : t('global-user:showMore'));

  // The heading gets all the properties, but its `containerStyle` must be replaced after the
  // spread, or the outer row's margins would apply twice. Both may shrink, so a long title leaves
  // room for the link.
  return (
    <View style={[styles.row, styles.spread, props.containerStyle]}>
      <SectionTitle {...props} containerStyle={[styles.shrinking, props.titleContainerStyle]} />
      {onShowMorePress && !props.hideShowMore && (
        <LinkButton
          text={label}
          textStyle={[styles.link, { color: props.showMoreBtnTextColor }, props.showMoreLabelStyle]}
          onPress={onShowMorePress}
        />
      )}
    </View>
  );
}

/**
 * `barStyle` comes after `barBaseStyle`, so a caller can override the height that `SectionTitle`
 * sets.
 */
type BarProps = { barColor?: string; barBaseStyle?: StyleProp<ViewStyle>; barStyle?: StyleProp<ViewStyle> };

/** Takes its height from its styles. */
export function ColoredSideBar({ barColor, barBaseStyle, barStyle }: BarProps) {
  // The shared bar style has no height, and a row that centres its children doesn't stretch them:
  // without a height from outside, the bar would be invisible.
  return <View style={[styles.bar, { backgroundColor: barColor }, barBaseStyle, barStyle]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  spread: { justifyContent: 'space-between', gap: 12 },
  shrinking: { flexShrink: 1 },
  bar: { width: 5, marginRight: 8, borderRadius: 5 },
  title: { fontSize: 20, lineHeight: 22, letterSpacing: -0.3, fontWeight: 'bold' },
  subtitle: { fontSize: 16, lineHeight: 19, letterSpacing: -0.3 },
  icon: { width: 12, height: 12, marginRight: 4 },
  additional: { flexShrink: 1, fontSize: 12, lineHeight: 14, letterSpacing: -0.15 },
  link: { fontSize: 15 },
});
