import ArrowBigDown from 'lucide-react-native/icons/arrow-big-down';
import ArrowBigUp from 'lucide-react-native/icons/arrow-big-up';
import { Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { IconButton } from '#/views/components/buttons/IconButton';
import { BouncyCheckbox } from '#/views/components/form/BouncyCheckbox';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import {
  altDangerousRed,
  black,
  darkGrey200,
  darkGrey300,
  darkGrey500,
  goodAnswerColor,
} from '#/views/components/theme/palette';

type Props = {
  /** None while the answer waits to be sent. */
  date: string | undefined;
  nbOfVote: number;
  /** The learner's up-votes less their down-votes. */
  ownVote: number;
  isTipOwner: boolean;
  checkedAnswer: boolean;
  isOnWidget?: boolean;
  onPressUpvote: () => void;
  onPressDownvote: () => void;
  onGoodAnswerChange: () => void;
};

export function DiscussionItemTipsQuestionVoteBar(props: Props) {
  const { nbOfVote, ownVote, checkedAnswer } = props;
  const t = useTranslation();
  const scoreColor = nbOfVote === 0 ? black : VOTES[nbOfVote > 0 ? 'upvote' : 'downvote'].color;
  return (
    <View style={styles.bar}>
      <Text style={styles.date}>{props.date}</Text>
      {!props.isOnWidget && (
        <>
          <VoteButton vote="upvote" isGiven={ownVote > 0} onPress={props.onPressUpvote} />
          <View
            accessible
            role="img"
            aria-label={t('global-user:accessibilityLabel.comments.score', { score: nbOfVote })}
          >
            <Text style={[styles.score, { color: scoreColor }]}>{nbOfVote}</Text>
          </View>
          <VoteButton vote="downvote" isGiven={ownVote < 0} onPress={props.onPressDownvote} />
          {props.isTipOwner && (
            <BouncyCheckbox
              accessibilityLabel={t('global-user:accessibilityLabel.comments.chosen')}
              size={30}
              fillColor={goodAnswerColor}
              isChecked={checkedAnswer}
              onPress={props.onGoodAnswerChange}
              iconStyle={!checkedAnswer && styles.unticked}
              style={styles.checkBox}
            />
          )}
        </>
      )}
    </View>
  );
}

function VoteButton({ vote, isGiven, onPress }: { vote: keyof typeof VOTES; isGiven: boolean; onPress: () => void }) {
  const t = useTranslation();
  return (
    <IconButton
      Icon={VOTES[vote].Icon}
      accessibilityLabel={t(`global-user:accessibilityLabel.comments.${vote}`)}
      fill={isGiven ? VOTES[vote].color : darkGrey500}
      disabled={isGiven}
      hitSlop={HIT_SLOP}
      onPress={onPress}
      iconStyle={styles.arrow}
      style={[styles.button, isGiven && NOT_ALLOWED]}
    />
  );
}

const VOTES = {
  upvote: { Icon: lineIcon(ArrowBigUp, { solid: true }), color: goodAnswerColor },
  downvote: { Icon: lineIcon(ArrowBigDown, { solid: true }), color: altDangerousRed },
};

const HIT_SLOP = { top: 5, right: 5, bottom: 5, left: 5 };

const NOT_ALLOWED = Platform.select<object>({ web: { cursor: 'not-allowed' } });

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  date: { flex: 1, fontSize: 12, color: darkGrey300 },
  score: { minWidth: 26, fontSize: 15, fontWeight: 'bold', textAlign: 'center' },
  button: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: '#F5F5F5',
  },
  arrow: { width: 16, height: 16 },
  checkBox: { marginLeft: 10 },
  unticked: { borderColor: darkGrey200 },
});
