/*
 * Proves a punch by the phone's position and shows it on a map with the job site. While there is
 * no position, a plain map of the site lies under a pill that tells why. Once there is one, its
 * distance from the site is compared with the workspace's radius, and the position is either
 * handed up as proof or held back. The proof lasts only as long as the map that reported it is
 * mounted.
 */
import { memo, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReadingHooks } from '#/core/ReadingHooks';
import { SharedUtils } from '#/core/SharedUtils';
import { StatusPill } from '#/features/time_clock/check_in/StatusPill';
import { useFreshReading } from '#/features/time_clock/check_in/useFreshReading';
import type { SetVerifyData } from '#/features/time_clock/check_in/VerifyData';
import type { JobSite } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import type { Position } from '#/platform/position';
import { metresBetween } from '#/rules/metresBetween';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { MapCircle } from '#/ui/map/MapCircle';
import type { MapHandle } from '#/ui/map/MapTypes';
import { MapView } from '#/ui/map/MapView';
import { Nork__UI_Map } from '#/ui/map/Nork__UI_Map';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

type Site = Pick<JobSite, 'name' | 'geoLat' | 'geoLong'>;

/** The map shows at least this many metres around its places. */
const leastRadius = 50;

/**
 * Translates the schedule's field names into those that the map takes.
 */
const coordinateOf = ({ geoLat, geoLong }: Omit<Site, 'name'>) => ({ latitude: geoLat, longitude: geoLong });

const useSettings = () => CurrentWorkspaceHooks.useCurrentWorkspace().settings;

/** A radius of 0 is no limit. */
function CheckInPlace({ jobSite }: { jobSite: Site }) {
  const radius = useSettings().locationClockInRadius;
  const coordinate = coordinateOf(jobSite);
  // Without a limit the marker has no description, and no circle is drawn.
  const description = radius > 0 ? t('timeclock.via_location.in_radius_check_in', { radius }) : undefined;
  return (
    <>
      <MapView.Marker coordinate={coordinate} title={jobSite.name} description={description} />
      {radius > 0 && <MapCircle center={coordinate} radius={radius} />}
    </>
  );
}

function CannotCheckinMap({ jobSite }: { jobSite?: Site }) {
  // The span of 0.01 degrees is about 1.1 km from north to south. Without a job site the region is
  // undefined and the map is left without a marker.
  const region = jobSite && { ...coordinateOf(jobSite), latitudeDelta: 0.01, longitudeDelta: 0.01 };
  return (
    <MapView initialRegion={region} zoomControlEnabled={false} style={StyleSheet.absoluteFill}>
      {jobSite && <CheckInPlace jobSite={jobSite} />}
    </MapView>
  );
}

type MapProps = { userLocation: Position; jobSite?: Site; setVerifyData?: SetVerifyData };

function CurrentUserLocationMap({ userLocation: { lat, long }, jobSite, setVerifyData }: MapProps) {
  const { locationClockInRadius: radius, locationClockInPreventIfExceeded: prevents } = useSettings();
  // Without a job site the distance is 0, so nobody counts as offsite.
  const distance = jobSite ? metresBetween(jobSite, { geoLat: lat, geoLong: long }) : 0;
  // With a radius of 100, a distance of 100 m is still on site and 101 m is not. The check for 0
  // comes first because any distance would exceed it.
  const isOffsite = radius !== 0 && distance > radius;
  // Where the workspace does not forbid it, being offsite only brings up a warning, and the
  // position is still reported.
  const isBlocked = isOffsite && prevents;
  // The cleanup takes the proof back when the worker moves, becomes blocked or leaves the tab, so
  // the screen never keeps an old position. The effect depends on the two numbers and not on the
  // reading, so a new reading of the same place does not report again.
  useEffect(() => {
    if (isBlocked) return undefined;
    setVerifyData?.({ kind: 'location', geoLat: lat, geoLong: long });
    return () => setVerifyData?.(undefined);
  }, [isBlocked, lat, long, setVerifyData]);

  const map = useRef<MapHandle>(null);
  // Kept between renders, so that the map gets a new region only when a place or the radius
  // changes. The button for the worker's own location returns to this same region after the map
  // has been moved.
  const region = useMemo(() => {
    const user = { latitude: lat, longitude: long };
    const places = (jobSite ? [coordinateOf(jobSite), user] : [user]).map((coordinate) => ({ coordinate }));
    // A radius of 0 or 20 is raised to 50, while one of 200 is used as it is; otherwise having no
    // limit would leave no margin around the places.
    return Nork__UI_Map.calculateRegion(places, user, Math.max(radius, leastRadius));
  }, [lat, long, jobSite, radius]);

  const { toRelativeString } = SharedUtils.Distance;
  const lengths = { distance: toRelativeString(distance), radius: toRelativeString(radius) };
  return (
    <>
      <MapView
        ref={map}
        region={region}
        showsUserLocation
        zoomControlEnabled={false}
        style={StyleSheet.absoluteFill}
      >
        {jobSite && <CheckInPlace jobSite={jobSite} />}
      </MapView>
      {isOffsite && (
        <View style={styles.besideButton}>
          <StatusPill
            bottom={Spacing.s4}
            text={
              isBlocked
                ? t('timeclock.via_location.offsite_block', lengths)
                : t('timeclock.via_location.offsite_warning', { distance: lengths.distance })
            }
          />
        </View>
      )}
      <View style={styles.corner}>
        <Nork__UI_Button.RoundButton
          size={44}
          accessibilityLabel={t('accessibility.show_my_location')}
          onPress={() => map.current?.animateToRegion(region, 100)}
          style={styles.locateButton}
        >
          <Nork__UI_Icon.Navigation width={20} height={20} fill="black" stroke="none" />
        </Nork__UI_Button.RoundButton>
      </View>
    </>
  );
}

type Props = { location?: Site; setVerifyData?: SetVerifyData };

/** The position is the proof, unless it is outside the job site's radius and the workspace forbids that. */
export const Nork__CheckInScreen_LocationCheckin = memo(function LocationCheckin({
  location,
  setVerifyData,
}: Props) {
  const [reading, refetch] = ReadingHooks.useCurrentLocation();
  useFreshReading('location', reading, refetch);
  // Only this branch can give a proof. When the reading turns into anything else, the map unmounts
  // and its cleanup withdraws the position.
  if (reading.kind === 'Available') {
    return <CurrentUserLocationMap userLocation={reading} jobSite={location} setVerifyData={setVerifyData} />;
  }
  return (
    <>
      <CannotCheckinMap jobSite={location} />
      <StatusPill.OfReading
        kind={reading.kind}
        loadingText={t('timeclock.via_location.getting_current_location')}
        notAvailableText={t('timeclock.via_location.location_not_available')}
        refetch={refetch}
      />
    </>
  );
});

const { white, black } = Theme.Palette.light;

/**
 * The right edge of 52 comes after the fill and overrides it, which keeps the pill clear of the
 * 44-wide button. The box lets touches through to the map, though not those on the pill itself.
 */
const styles = StyleSheet.create({
  besideButton: { ...StyleSheet.absoluteFill, right: 52, pointerEvents: 'box-none' },
  corner: { position: 'absolute', right: Spacing.s4, bottom: Spacing.s4 },
  locateButton: { backgroundColor: white, ...NorkStyles.boxBorder(black) },
});
