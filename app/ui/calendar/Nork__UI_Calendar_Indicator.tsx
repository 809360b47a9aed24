import { View, type ViewStyle } from 'react-native';

const Styles = {
  task: (backgroundColor: string): ViewStyle => ({
    width: 4,
    height: 4,
    borderRadius: 2,
    margin: 1,
    backgroundColor,
  }),
};

/** The dot under a day that something is on. Takes a colour value. */
function Indicator({ color }: { color: string }) {
  return <View style={Styles.task(color)} />;
}

export const Nork__UI_Calendar_Indicator = Object.assign(Indicator, { Styles });
