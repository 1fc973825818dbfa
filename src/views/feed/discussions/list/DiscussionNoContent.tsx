import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Circle, Ellipse, Path } from 'react-native-svg';
import { useTranslation } from '#/i18n/useTranslation';
import { IconBox, type IconProps } from '#/views/components/icons/icon';
import { ErrorContent } from '#/views/components/messages/ErrorContent';
import { darkGrey100, lightGrey100, white } from '#/views/components/theme/palette';

export function DiscussionNoContent({ style }: { style?: StyleProp<ViewStyle> }) {
  const t = useTranslation();
  return (
    <ErrorContent
      Illustration={EmptyConversation}
      imageStyle={styles.image}
      title={t('global-user:chat.noContent.title')}
      text={t('global-user:chat.noContent.text')}
      style={[styles.root, style]}
    />
  );
}

/** Two speech bubbles, 143 by 165. */
export function EmptyConversation({ fill, style }: IconProps) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 143 165">
        <Ellipse cx={72} cy={152} rx={52} ry={7} fill={lightGrey100} />
        <Path
          d="M58 68h66a16 16 0 0 1 16 16v26a16 16 0 0 1-14 16v16l-20-16H58a16 16 0 0 1-16-16V84a16 16 0 0 1 16-16z"
          fill={darkGrey100}
        />
        <Path
          d="M21 18h68a18 18 0 0 1 18 18v32a18 18 0 0 1-18 18H42l-23 19V86A18 18 0 0 1 3 68V36a18 18 0 0 1 18-18z"
          fill={fill}
        />
        {[33, 55, 77].map((cx) => (
          <Circle key={cx} cx={cx} cy={52} r={6} fill={white} />
        ))}
      </Svg>
    </IconBox>
  );
}

const styles = StyleSheet.create({
  root: { flexGrow: 1, justifyContent: 'center', maxWidth: 380, padding: 20 },
  image: { width: 143, height: 165 },
});
