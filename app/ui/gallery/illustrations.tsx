/*
 * Draws the illustrations at set sizes on the current background. The welcome people come first on
 * their coloured tiles, then the samples follow in wrapping rows, each with its name below. Both
 * tables name keys of Illustrations, and the component looks the drawing up by that name while it
 * renders.
 */
import { Text, View } from 'react-native';
import { Illustrations } from '#/ui/Illustrations';
import { Theme } from '#/ui/Theme';

/**
 * Ties the tables to Illustrations: a misspelt or removed name fails the type check. A new picture
 * is not demanded by it and has to be added to the samples by hand.
 */
type Name = keyof typeof Illustrations;
type Sample = readonly [name: Name, width: number, height: number, radius?: number];

/** Each picture at the size it has on a screen 390 wide. */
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
  ['PublishShiftsCover', 390, 184],
  ['CannotWorkCover', 390, 163],
  ['GetStartedStepsBookDemoCover', 390, 208],
];

/**
 * These pictures get the palette's label colour as their fill and so change with the scheme. The
 * others get no fill prop at all, which leaves their colours to the drawing.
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

/**
 * The welcome tiles are 195 wide in a box of 390, so they stand two by two.
 */
export function GalleryIllustrations() {
  const { label, secondaryLabel, systemBackground } = Theme.useColors();
  return (
    <View style={{ backgroundColor: systemBackground }}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', width: 390 }}>
        {welcome.map(([name, color]) => {
          // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for
          // a variable.
          const Person = Illustrations[name];
          return (
            <View key={name} style={{ width: 195, alignItems: 'center', backgroundColor: color }}>
              <Person width={195} height={175.5} />
            </View>
          );
        })}
      </View>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' }}>
        {samples.map(([name, width, height, radius = 0]) => {
          const Picture = Illustrations[name];
          // Pictures as wide as the screen go without padding: with 8 on both sides a cover of 390
          // would need 406. The inner box cuts the picture to its radius, which makes the profile
          // picture, 44 wide with a radius of 22, a circle. A sample without a radius gets 0 and
          // keeps square corners.
          return (
            <View key={name} style={{ padding: width < 380 ? 8 : 0, gap: 4, alignItems: 'center' }}>
              <View style={{ width, height, borderRadius: radius, overflow: 'hidden' }}>
                <Picture
                  width={width}
                  height={height}
                  {...(followLabel.includes(name) ? { fill: label } : {})}
                />
              </View>
              <Text style={{ fontSize: 9, color: secondaryLabel }} allowFontScaling={false}>
                {name}
              </Text>
            </View>
          );
        })}
      </View>
    </View>
  );
}
