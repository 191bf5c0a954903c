/*
 * Draws the steps as markers in a row with a thin line between neighbours and each name hung below
 * its marker. The index of a title, held against `currentStep`, picks a check, a numbered circle
 * or a dot, unless the caller draws that state itself. The names are positioned absolutely, so
 * they don't widen the markers, and the lines fill the space between.
 */
import { useEdition } from '@framework/components/edition';
import { pictures } from '@framework/components/pictures';
import { palette } from '@framework/components/theme';
import { Fragment, type ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { StepsProps, StepTitle } from './steps-props';

type RenderMarker = (title: StepTitle) => ReactNode;

export interface StepLineProps extends StepsProps {
  /**
   * Goes on the dot alone, not on the taller box around it.
   */
  incompleteStyle?: StyleProp<ViewStyle>;
  /** These draw a marker in place of the line's own. */
  renderComplete?: RenderMarker;
  renderActive?: RenderMarker;
  renderIncomplete?: RenderMarker;
}

/** Markers that a line joins, with the names below them. */
export function StepLine({ stepTitles = [], currentStep = 0, style, ...look }: StepLineProps) {
  const { i18n, keys } = useEdition();
  // This is -1 for an empty list, for which nothing is mapped.
  const last = stepTitles.length - 1;

  // A renderer from the caller replaces the whole marker, so the style for that state, such as
  // `completedStyle`, is then not applied. The name and the line are still drawn around the
  // result.
  const drawMarker = (title: StepTitle, index: number) => {
    if (index < currentStep) {
      if (look.renderComplete) return look.renderComplete(title);
      // The check has no text of its own, so this label is what tells a screen reader that the
      // step is done.
      const completed = i18n.string(keys.tessel.step.announcements.stepCompleted);
      return (
        <View style={[styles.circle, styles.complete, look.completedStyle]}>
          <Image
            accessible
            role="img"
            aria-label={completed}
            source={pictures.check}
            resizeMode="contain"
            style={styles.check}
          />
        </View>
      );
    }
    // At `currentStep` 1 of three titles, index 0 has returned above, index 1 stops here and index
    // 2 falls through to the dot. Beyond the last index no marker is active.
    if (index === currentStep) {
      if (look.renderActive) return look.renderActive(title);
      return (
        <View style={[styles.circle, styles.active, look.currentStyle]}>
          {/* A whole word would run out of the circle. */}
          <Text style={styles.number}>{typeof title === 'string' ? index + 1 : title.id}</Text>
        </View>
      );
    }
    if (look.renderIncomplete) return look.renderIncomplete(title);
    // This box is 30 high like the circles, though the dot is only 11. A name starts at 100% of
    // its marker's height, so a lower box would lift the names of the open steps above the others.
    return (
      <View style={styles.incomplete}>
        <View style={[styles.dot, look.incompleteStyle]} />
      </View>
    );
  };

  return (
    <View style={[styles.container, style]}>
      <View style={styles.row}>
        {stepTitles.map((title, index) => (
          <Fragment key={String(index)}>
            <View>
              {drawMarker(title, index)}
              <Text
                style={[
                  styles.name,
                  index === 0 && styles.firstName,
                  index === last && styles.lastName,
                  look.defaultTextStyle,
                  index === currentStep && [styles.currentName, look.currentTextStyle],
                ]}
              >
                {typeof title === 'string' ? title : title.name}
              </Text>
            </View>
            {index < last && <View style={styles.line} />}
          </Fragment>
        ))}
      </View>
    </View>
  );
}

/**
 * Half of it is taken back as a negative margin to centre a name. Under a circle 30 wide, `left`
 * is 15 and the margin -50, so the name reaches from -35 to 65.
 */
const NAME_WIDTH = 100;

const styles = StyleSheet.create({
  // With room for the names, which hang below the row.
  container: { flex: 1, paddingBottom: 24 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  line: { flex: 1, height: 1, backgroundColor: palette.secondary },
  circle: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  complete: { backgroundColor: palette.background, borderWidth: 1, borderColor: palette.primary },
  check: { width: 16, height: 16 },
  active: { backgroundColor: palette.secondary },
  number: { color: palette.onPrimary, fontSize: 15, fontWeight: 'bold', letterSpacing: 0.5 },
  incomplete: { flexDirection: 'row', alignItems: 'center', height: 30 },
  dot: { width: 11, height: 11, borderRadius: 5.5, backgroundColor: palette.secondary },
  name: {
    position: 'absolute',
    top: '100%',
    left: '50%',
    width: NAME_WIDTH,
    marginLeft: -NAME_WIDTH / 2,
    paddingTop: 4,
    color: palette.secondary,
    fontSize: 13,
    fontWeight: '400',
    letterSpacing: 0.5,
    textAlign: 'center',
  },
  // The outer ones end where the row does.
  firstName: { left: 0, marginLeft: 0, textAlign: 'left' },
  lastName: { left: 'auto', right: 0, marginLeft: 0, textAlign: 'right' },
  currentName: { fontWeight: '600' },
});
