/*
 * Shows where a shift takes place, in one row with a map pin. Given a site, the row holds its
 * name, its address and a link that passes the coordinates to the maps module; without one it says
 * that the job site is not set. A failure to open the map is reported and shown to the user.
 */
import { StyleSheet } from 'react-native';
import { FlashMessage } from '#/core/FlashMessage';
import { SharedUtils } from '#/core/SharedUtils';
import type { JobSite } from '#/graphql/fragments/schedules.generated';
import { inSentence, t } from '#/i18n/I18n';
import { crashReports } from '#/platform/crashReports';
import { mapApps } from '#/platform/mapApps';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_RowItem } from '#/ui/lists/Nork__UI_RowItem';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

const { Headline, SubHead, Footnote, Body } = Nork__UI_Text;

type Site = Pick<JobSite, 'name' | 'address' | 'geoLat' | 'geoLong'>;

function openInMaps({ name, geoLat, geoLong }: Site) {
  // The press handler does not wait for this promise, so a failure has to be dealt with here;
  // without the catch the rejection would go unhandled and the tap would seem to do nothing.
  mapApps.show({ latitude: geoLat, longitude: geoLong, title: name }).catch((error) => {
    crashReports.report(error);
    FlashMessage.showDefaultError();
  });
}

function Address({ site }: { site: Site }) {
  return (
    <>
      <Headline>{site.name}</Headline>
      <SubHead color="secondaryLabel" style={styles.address}>
        {site.address}
      </SubHead>
      <Nork__UI_TouchableContainer style={styles.link} onPress={() => openInMaps(site)}>
        <Footnote color="link">{`📍 ${t('open_in_maps')}`}</Footnote>
      </Nork__UI_TouchableContainer>
    </>
  );
}

/**
 * Null and undefined are treated alike, so a shift's optional site can be passed in as it is.
 */
export function JobSiteInfo({ jobSite }: { jobSite?: Site | null }) {
  return (
    <Nork__UI_RowItem
      containerStyle={styles.row}
      renderLeftIcon={() => (
        <Nork__UI_Icon.MapPinIcon width={32} height={32} fill="none" stroke="tertiaryLabel" />
      )}
      renderBody={() =>
        jobSite ? (
          <Address site={jobSite} />
        ) : (
          <Body color="secondaryLabel">
            {SharedUtils.StringEx.capitalize(`${inSentence(t('job_site'))} ${inSentence(t('not_set'))}`)}
          </Body>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingVertical: Spacing.s4 },
  address: { marginTop: Spacing.s1 },
  link: { height: 36, justifyContent: 'flex-end' },
});
