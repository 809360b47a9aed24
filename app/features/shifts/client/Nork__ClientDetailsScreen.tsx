import { StyleSheet, View } from 'react-native';
import { CommentThread } from '#/features/messaging/comments/CommentThread';
import { ClientCommentsNorkQuery } from '#/features/shifts/ClientCommentsOperations';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { Spacing } from '#/ui/theme/Spacing';

function NoComments() {
  return (
    <View style={styles.empty}>
      <Nork__UI_Icon.PlusBubbleIcon width={80} height={80} fill="placeholderText" stroke="none" />
      <Nork__UI_Text.Title2 style={styles.headline}>
        {t('client_details_screen.notes.empty.headline')}
      </Nork__UI_Text.Title2>
      <Nork__UI_Text.Body color="secondaryLabel" style={styles.body}>
        {t('client_details_screen.notes.empty.body')}
      </Nork__UI_Text.Body>
    </View>
  );
}

export function Nork__ClientDetailsScreen() {
  const { clientId } = useRouteParams<'CLIENT_DETAILS_SCREEN'>();
  // The shift's page has just loaded them, for their number.
  const query = ClientCommentsNorkQuery.use({ clientId }, { fetchPolicy: 'cache-first' });
  return (
    <CommentThread
      commentableType="CLIENT"
      commentableId={clientId}
      query={query}
      empty={<NoComments />}
      buttonText={t('client_details_screen.notes.button')}
      placeholder={t('client_details_screen.notes.placeholder')}
    />
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', paddingHorizontal: Spacing.s6, paddingTop: 50 },
  headline: { textAlign: 'center', marginTop: Spacing.s10 },
  body: { textAlign: 'center', marginTop: Spacing.s4 },
});
