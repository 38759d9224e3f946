/*
 * Draws a row of five stars that shows a grade or lets the user choose one. The grade belongs to
 * the caller: taps and swipes only report a number through `onChangeValue`, and the stars follow
 * `value`. A touch first records its star and position, and a swipe is then measured from there.
 */
import type { GestureResponderEvent, ViewStyle } from 'react-native';
import { useRef } from 'react';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Touchable } from '@/components/Touchable/Touchable';
import { translate } from '@/translations';

const GRADES = [1, 2, 3, 4, 5];
/**
 * Both the drawn size of a star and the divisor that turns a swipe's distance into stars, so the
 * stars must stay side by side without gaps.
 */
const STAR_WIDTH = 44;

interface StarRatingProps {
  /** How many stars are filled. */
  value: number;
  isDisabled?: boolean;
  onChangeValue?: (stars: number) => void;
}

const gradeLabel = (grade: number) => translate('accessibility.screen.order_review.grade', { grade });

const Star = ({ isFilled }: { isFilled: boolean }) => (
  <Container size={STAR_WIDTH} alignItems="center" justifyContent="center">
    <AwesomeIcon icon="star" size="4xl" color={isFilled ? '#f5a524' : 'gray.300'} />
  </Container>
);

/** Five stars, chosen by a tap or by a swipe along them. */
export function StarRating({ value, isDisabled = false, onChangeValue }: StarRatingProps) {
  /** Where a swipe began, and on which star. */
  const start = useRef({ x: 0, grade: 0 });
  // Rounds to whole stars, negative to the left: 90 px is 90 / 44 = 2.05, so 2 stars.
  const starsMoved = ({ nativeEvent }: GestureResponderEvent) =>
    Math.round((nativeEvent.pageX - start.current.x) / STAR_WIDTH);
  // Counts from the star first touched, not from the current value, and clamps to 1 to 5. Starting
  // on star 2 and moving 90 px right gives 4; starting on 4 and moving three stars right gives 5,
  // not 7.
  const swipe = (event: GestureResponderEvent) =>
    onChangeValue?.(Math.min(GRADES.length, Math.max(1, start.current.grade + starsMoved(event))));

  // Read-only stars are a single image to a screen reader, labelled with the grade, instead of
  // five separate controls.
  if (isDisabled)
    return (
      <Container accessible role="img" aria-label={gradeLabel(value)} flexDirection="row">
        {GRADES.map((grade) => (
          <Star key={grade} isFilled={grade <= value} />
        ))}
      </Container>
    );

  // The row takes the gesture over from a star only once the movement rounds to at least one star,
  // about 22 px, so a slightly shaky tap still counts as a tap. A starting grade of 0 means that
  // no star has been touched yet.
  return (
    <Container
      role="radiogroup"
      aria-label={translate('screen.order_review.review_instructions')}
      flexDirection="row"
      // Selecting the glyphs with a mouse would end the swipe.
      style={{ userSelect: 'none' } as ViewStyle}
      onMoveShouldSetResponderCapture={(event) => start.current.grade > 0 && Math.abs(starsMoved(event)) > 0}
      onResponderMove={swipe}
      onResponderRelease={swipe}
    >
      {GRADES.map((grade) => (
        <Touchable
          key={grade}
          accessibilityRole="radio"
          accessibilityLabel={gradeLabel(grade)}
          aria-checked={grade === value}
          // Unlike `onPressIn`, this fires immediately, and only for a finger or the mouse.
          onStartShouldSetResponderCapture={({ nativeEvent }) => {
            // Returning false leaves the touch to the star, so `onPress` still works; this handler
            // only notes the start.
            start.current = { x: nativeEvent.pageX, grade };
            return false;
          }}
          onPress={() => onChangeValue?.(grade)}
        >
          <Star isFilled={grade <= value} />
        </Touchable>
      ))}
    </Container>
  );
}
