/*
 * Draws one free-text zone as a marker over the picture and, while the zone is open, the modal in
 * which its name is typed. It has two ways of judging: in play it looks at the point last typed,
 * in the result at the whole recorded answer. That verdict picks the colour and the icon. Opening,
 * closing and storing the name are left to the parent, which gets each value back merged into the
 * zone's own point.
 */
import Check from 'lucide-react-native/icons/check';
import Pointer from 'lucide-react-native/icons/pointer';
import { StyleSheet, View } from 'react-native';
import type { Answer } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { isQuestionAnswered } from '#/models/quizz/rules/answerChecks';
import {
  type AnswerPoint,
  type FreeTextPoint,
  isAnswerValidAtPoint,
  normalizePoint,
} from '#/models/quizz/rules/imageMap';
import { isAnswerPointValid } from '#/models/quizz/rules/imageMapAnswers';
import type { Maybe } from '#/models/types';
import { lineIcon } from '#/views/components/icons/icon';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { darkGrey400, white, wrongColor } from '#/views/components/theme/palette';
import { RIGHT_ANSWER_COLOR } from '../feedback/verdicts';
import { ImageMapPointLabel } from './ImageMapPointLabel';
import { ZoneNameModal } from './ZoneNameModal';

type Props = {
  point: FreeTextPoint;
  /** What the learner last typed on it. */
  answerPoint?: AnswerPoint;
  isOpen: boolean;
  isResultMode?: boolean;
  /**
   * With it nothing tells right from wrong: the marker stays grey, the check mark only means that
   * a name was given, and the modal is told that the name is not valid.
   */
  useNeutralColors?: boolean;
  question: Question;
  answer?: Maybe<Answer>;
  /**
   * The side of the square canvas, so it serves as both width and height when the point is
   * normalized.
   */
  size: number;
  onTypeAnswerValue?: (point: AnswerPoint) => void;
  onConfirmAnswerValue: (point: AnswerPoint) => void;
  onModalClose: () => void;
};

const AnsweredIcon = lineIcon(Check, { strokeWidth: 3 });
const HandPointingIcon = lineIcon(Pointer);

/** A zone whose name is to be typed. */
export function ImageMapAcceptedAnswerPoint(props: Props) {
  const { point, answerPoint, question, answer, size, isResultMode, useNeutralColors } = props;
  const normalizedPoint = normalizePoint({ point, canvasWidth: size, canvasHeight: size });
  // An emptied name counts as no answer. In the result the recorded answer is enough, as a zone
  // left unnamed must then show its verdict too.
  const isAnswered = Boolean(answerPoint?.value) || (isResultMode && isQuestionAnswered(answer));
  const isValid = isResultMode
    ? isAnswerValidAtPoint({ normalizedPoint, question, answer })
    : isAnswerPointValid(answerPoint);
  const verdictColor = isValid ? RIGHT_ANSWER_COLOR : wrongColor;
  // Grey stands for "not answered yet", so a verdict colour must not appear before there is
  // something to judge.
  const color = isAnswered && !useNeutralColors ? verdictColor : darkGrey400;

  const isDone = useNeutralColors ? isAnswered : isValid;
  const Icon = isDone ? AnsweredIcon : HandPointingIcon;
  // The icon takes half of the zone with the check mark and 0.64 of it with the hand, at most 50:
  // a side of 60 gives 30 or 38.4, a side of 120 gives 50 either way. A missing side gives 0.
  const iconSide = (side = 0) => Math.min(side * (isDone ? 0.5 : 0.64), 50);

  return (
    <>
      <View style={[styles.marker, point.position, { backgroundColor: color }]}>
        <Icon fill={white} style={{ width: iconSide(point.position.width), height: iconSide(point.position.height) }} />
      </View>
      {isResultMode && (
        <ImageMapPointLabel
          isOver
          text={point.pointList.map(({ value }) => value).join(', \n')}
          color={color}
          place={point.position}
          size={size}
        />
      )}
      {props.isOpen && (
        <LoggedPortal name="image-map-zone" onFailure={props.onModalClose}>
          <ZoneNameModal
            initialValue={answerPoint?.value ?? ''}
            isValid={isValid && !useNeutralColors}
            onType={(value) => props.onTypeAnswerValue?.({ ...point, value })}
            onConfirm={(value) => props.onConfirmAnswerValue({ ...point, value })}
            onClose={props.onModalClose}
          />
        </LoggedPortal>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  marker: { position: 'absolute', alignItems: 'center', justifyContent: 'center', borderRadius: 22.5 },
});
