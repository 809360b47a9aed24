/*
 * Shows the illustrations in two parts: the welcome people on coloured tiles that fill the width,
 * then the other pictures, each in a clipped box with its name below. Both parts run over fixed
 * tables and look the component up by name in `Illustrations`. Sizes are either fixed numbers or
 * derived from the screen width.
 */
import { StyleSheet, View } from 'react-native';
import { CodeName } from '#/ui/gallery/Blocks';
import { Illustrations } from '#/ui/illustrations/Illustrations';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Tying the tables to the real keys makes a renamed or removed illustration a type error here.
 */
type Name = keyof typeof Illustrations;
/**
 * The radius may be left out and then counts as 0 when the picture is drawn.
 */
type Sample = readonly [name: Name, width: number, height: number, radius?: number];

/**
 * Read once, when the module loads, so the sizes below keep that width afterwards. The covers
 * scale with it: on a screen 375 wide, CannotWorkCover is 157 high and
 * GetStartedStepsBookDemoCover 200.
 */
const screenWidth = GridMetrics.currentScreenWidth;

/** Each picture at about the size it has on a screen. */
const samples: Sample[] = [
  ['ScheduleFaster', 157, 157],
  ['TrackWorkHoursEasier', 210, 210],
  ['SimpleCommunication', 210, 210],
  ['GetMoreDone', 210, 210],
  ['ReadReceipts', 195, 97.5],
  ['Confetti', 120, 120],
  ['Norvik', 24, 24],
  ['NorkLogo', 79, 79, 13],
  ['UnavailabilityCell', 90, 44],
  ['TimesheetHoursWorked', 178, 65.5],
  ['ScheduleIllustration', 182, 112, 6],
  ['EmployeeSignupAccount', 51, 71],
  ['EmployerSignupAccount', 51, 46],
  ['InviteTeam', 165, 114],
  ['StartConversation', 234, 175],
  ['PaperWave', 160, 80],
  ['AnnouncementOnMobile', 234, 234],
  ['GuideProfilePicture', 44, 44, 22],
  ['NoNotification', 110, 110],
  ['ManRocketControl', 150, 150],
  ['TasksIllustration', 120, 120],
  ['PublishShiftsCover', screenWidth, 184],
  ['CannotWorkCover', screenWidth, (screenWidth * 157) / 375],
  ['GetStartedStepsBookDemoCover', screenWidth, (screenWidth * 200) / 375],
];

/**
 * Pictures that are passed the theme's label colour as their fill. A name listed here has an
 * effect only if it also stands in `samples`.
 */
const followLabel: Name[] = [
  'InviteTeam',
  'StartConversation',
  'AnnouncementOnMobile',
  'NoNotification',
  'ManRocketControl',
  'TasksIllustration',
];

/** The four people of the welcome page stand on tiles of these colours. */
const welcome = [
  ['WelcomePerson1', '#7EEE7B'],
  ['WelcomePerson2', '#B297FF'],
  ['WelcomePerson3', '#FD6098'],
  ['WelcomePerson4', '#FCEF77'],
] as const;

export function GalleryIllustrations() {
  const { label } = Theme.useColors();
  return (
    <View>
      <View style={styles.welcome}>
        {welcome.map(([name, backgroundColor]) => {
          // The lookup type-checks because `welcome` is declared `as const`; with ordinary strings
          // the name could not index `Illustrations`. Each tile is half the screen wide, so the
          // four people stand in two rows of two.
          const Person = Illustrations[name];
          return (
            <View key={name} style={{ backgroundColor }}>
              <Person width={screenWidth / 2} height={screenWidth * 0.45} />
            </View>
          );
        })}
      </View>
      <View style={styles.pictures}>
        {samples.map(([name, width, height, borderRadius = 0]) => {
          // The box around the picture has the same size and hides what overflows, which is what
          // makes the radius visible: 22 on the 44 by 44 GuideProfilePicture cuts it to a circle.
          const Picture = Illustrations[name];
          const fill = followLabel.includes(name) ? label : undefined;
          return (
            <View key={name} style={styles.picture}>
              <View style={{ width, height, borderRadius, overflow: 'hidden' }}>
                <Picture width={width} height={height} fill={fill} />
              </View>
              <CodeName>{name}</CodeName>
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Pictures in a row differ in height, so they are aligned at the bottom, where their captions are.
 * `welcome` has no gap, because two halves already take the full width.
 */
const styles = StyleSheet.create({
  welcome: { flexDirection: 'row', flexWrap: 'wrap' },
  pictures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-evenly',
    gap: Spacing.s4,
    marginTop: Spacing.s4,
  },
  picture: { alignItems: 'center', gap: Spacing.s1 },
});
