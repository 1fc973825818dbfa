/*
 * Lays the marks over the picture and decides what a tap means. A tap on a free-text zone opens
 * its name modal; elsewhere it becomes a success pin, an error pin or nothing. The pins and names
 * come in as props and changes go out through the callbacks, so the parent must feed the new marks
 * back before they show. The only state here is which zone's modal is open.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { type Answer, BAD_POINT_VALUE } from '#/models/quizz/answer';
import { POINT_TYPE, type Question } from '#/models/quizz/question';
import { type AnswerPoint, getAcceptedAnswersPoints } from '#/models/quizz/rules/imageMap';
import { isAnswerPointValid } from '#/models/quizz/rules/imageMapAnswers';
import { findTappedZone, type Marks, type Pin, pinOn } from '#/models/quizz/rules/imageMapPlay';
import { selectAnswerImage } from '#/models/quizz/rules/questionImages';
import type { Maybe } from '#/models/types';
import { ImageMapAcceptedAnswerPoint } from './ImageMapAcceptedAnswerPoint';
import { ImageMapPicture } from './ImageMapPicture';
import { ImageMapErrorPin, ImageMapSuccessPin } from './pins';

type Props = Marks & {
  question: Question;
  design: Design;
  /** The result: zones show their names and whether `answer` had them. */
  readOnly?: boolean;
  answer?: Maybe<Answer>;
  disabled?: boolean;
  isAnswerValidated?: boolean;
  /**
   * Also lets taps through once all is placed, and lets a name that is already right be opened
   * again, so that answers can still be changed.
   */
  showNeutralAnswers?: boolean;
  onSuccessPress?: (pin: Pin) => void;
  onErrorPress?: (pin: Pin) => void;
  /** Called at every key of a zone's name. */
  onTypeAcceptedAnswerValue?: (point: AnswerPoint) => void;
  onConfirmAcceptedAnswerValue?: (point: AnswerPoint) => void;
  /** Takes the place of a picture that can't be loaded. */
  renderFailure?: (retry: () => void) => ReactNode;
};

/** The square picture with its marks, in the middle of its parent. It turns taps into pins, and keeps none itself. */
export function ImageMapCanvas(props: Props) {
  const { question, size, successPoints, errorPoints, readOnly, showNeutralAnswers: isNeutral } = props;
  // A single id, so opening one zone closes the other. Undefined means that no modal is open.
  const [activeZoneId, setActiveZoneId] = useState<string>();
  if (!selectAnswerImage(question, 'mobile')) return null;

  // A zone can have several entries, as wrong names are kept. The last one counts: after "arm" and
  // then "Base", the zone is judged on "Base".
  const getAnswerPoint = (zoneId: string) => props.acceptedAnswersPoints.findLast(({ _id }) => _id === zoneId);

  const tap = (left: number, top: number) => {
    const { isHit, zone } = findTappedZone(question, size, [...successPoints, ...errorPoints], left, top);
    // Handled before the check on zones left, so that a name can still be typed when no more pins
    // can be placed. Outside neutral mode a zone that is validly named stays shut.
    if (zone?.type === POINT_TYPE.FREE_TEXT) {
      if (isNeutral || !isAnswerPointValid(getAnswerPoint(zone._id))) setActiveZoneId(zone._id);
      return;
    }
    // Outside neutral mode, pins stop once the question is over or there are as many success pins
    // as choices.
    const hasZonesLeft = !props.isAnswerValidated && question.choices?.length !== successPoints.length;
    if (!isNeutral && !hasZonesLeft) return;
    // A good zone gives a success pin and any other zone an error pin, both placed by the zone. A
    // tap that hits neither a zone nor a pin is a miss, pinned where the finger was. A hit without
    // a zone does nothing, so tapping there again costs nothing.
    if (zone?.good) props.onSuccessPress?.(pinOn(zone));
    else if (zone) props.onErrorPress?.(pinOn(zone));
    else if (!isHit) props.onErrorPress?.({ value: BAD_POINT_VALUE, position: { top, left } });
  };
  // Closes the modal whatever the name is worth: a wrong one has to be corrected by tapping the
  // zone again.
  const confirm = (point: AnswerPoint) => {
    setActiveZoneId(undefined);
    props.onConfirmAcceptedAnswerValue?.(point);
  };

  return (
    <ImageMapPicture
      question={question}
      size={size}
      design={props.design}
      onTap={readOnly ? undefined : tap}
      disabled={props.disabled}
      renderFailure={props.renderFailure}
    >
      <View style={[StyleSheet.absoluteFill, readOnly ? styles.touchableMarks : styles.marks]}>
        {getAcceptedAnswersPoints({ question, canvasWidth: size, canvasHeight: size }).map((zone) => (
          <ImageMapAcceptedAnswerPoint
            key={zone._id}
            point={zone}
            answerPoint={getAnswerPoint(zone._id)}
            isOpen={zone._id === activeZoneId && !props.disabled}
            isResultMode={readOnly}
            useNeutralColors={isNeutral}
            question={question}
            answer={props.answer}
            size={size}
            onTypeAnswerValue={props.onTypeAcceptedAnswerValue}
            onConfirmAnswerValue={confirm}
            onModalClose={() => setActiveZoneId(undefined)}
          />
        ))}
        {withKeys(successPoints, size).map(({ key, pin }) => (
          <ImageMapSuccessPin key={key} point={pin} size={size} readOnly={readOnly} useNeutralColors={isNeutral} />
        ))}
        {!readOnly &&
          withKeys(errorPoints, size).map(({ key, pin }) => <ImageMapErrorPin key={key} point={pin} size={size} />)}
      </View>
    </ImageMapPicture>
  );
}

/** A pin keeps its key when an older one goes or the canvas is resized, so that it makes its entrance once. */
function withKeys(pins: readonly Pin[], size: number) {
  // Places are fractions of the side, so they survive a resize: a pin of value 1 at left 50, top
  // 20 on a side of 100 gives "1,0.500,0.200", and so does left 100, top 40 on 200.
  const places = pins.map(({ value, position }) =>
    [value, ...[position.left, position.top].map((side) => (side / size).toFixed(3))].join(),
  );
  return pins.map((pin, index) => {
    // Pins with the same value and place would share a key, which React does not allow among
    // siblings. The first gets 0, the next 1.
    const twins = places.slice(0, index).filter((place) => place === places[index]).length;
    return { pin, key: `${places[index]},${twins}` };
  });
}

/**
 * In play the marks let touches pass through them. In the result the layer itself still does, but
 * the pins on it can be touched.
 */
const styles = StyleSheet.create({ marks: { pointerEvents: 'none' }, touchableMarks: { pointerEvents: 'box-none' } });
