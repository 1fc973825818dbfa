/*
 * Lays out an optional picture, an optional title, a description and a column of buttons on a
 * rising card. One transition is shared by the card, which it animates, and the buttons, which
 * close through it and hand over their action to run afterwards. The callers clear their flag in
 * the store in that action: cleared at the press, it could take the card away before its animation
 * has ended.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '../buttons/RoundedButton';
import { RisingCard } from '../modals/RisingCard';
import { RISING_CARD, useModalTransition } from '../modals/useModalTransition';
import { Text } from '../text/Text';
import { elevationStyles } from '../theme/elevation';
import { darkGrey100, darkGrey400, darkGrey500 } from '../theme/palette';

type Props = {
  /**
   * Without a picture or a title their places stay out altogether, and the description then names
   * the card for screen readers.
   */
  picture?: ReactNode;
  title?: string;
  description: string;
  /** Each runs after the closing animation. */
  choices: readonly { text: string; onChosen: () => void }[];
  /**
   * A least width, in points: a longer translation can still widen its button.
   */
  buttonWidth: number;
};

/** The card of the questions that a shared device asks. Its buttons are the only way out. */
export function SharedDeviceFrame({ picture, title, description, choices, buttonWidth }: Props) {
  const transition = useModalTransition(RISING_CARD);
  // Buttons must go through this `close` and not call `onChosen` directly. They are keyed by their
  // text, so two choices of one card need different texts.
  const { close } = transition;

  return (
    <RisingCard isPermanent label={title || description} transition={transition} style={styles.card}>
      {picture}
      {title ? (
        <Text role="heading" numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      ) : null}
      <Text style={styles.description}>{description}</Text>
      {choices.map(({ text, onChosen }, index) => (
        <Fragment key={text}>
          {index > 0 && <View style={styles.separator} />}
          <RoundedButton
            text={text}
            look="primary"
            btnStyle={[styles.button, { minWidth: buttonWidth }]}
            onPress={() => close(onChosen)}
          />
        </Fragment>
      ))}
    </RisingCard>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 14, paddingHorizontal: 24, paddingVertical: 32 },
  title: { fontSize: 20, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
  description: { marginBottom: 10, fontSize: 16, lineHeight: 22, textAlign: 'center', color: darkGrey400 },
  separator: { width: 48, height: 1, backgroundColor: darkGrey100 },
  button: { maxWidth: '100%', height: 44, paddingHorizontal: 20, ...elevationStyles.lvl1 },
});
