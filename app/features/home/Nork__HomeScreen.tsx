import { View } from 'react-native';
import { Nork__HomeScreen_NoInternetWarning } from '#/features/home/Nork__HomeScreen_NoInternetWarning';
import { Nork__HomeScreen_TopNavBar } from '#/features/home/Nork__HomeScreen_TopNavBar';
import { Nork__UI_FloatingActionButton } from '#/features/home/Nork__UI_FloatingActionButton';
import { NorkStyles } from '#/ui/theme/NorkStyles';

/** The home's list is still to come, but this is the way to the user menu and to an unscheduled shift. */
export function Nork__HomeScreen() {
  return (
    <View style={NorkStyles.flex}>
      <Nork__HomeScreen_TopNavBar />
      <Nork__HomeScreen_NoInternetWarning />
      <Nork__UI_FloatingActionButton />
    </View>
  );
}
