/*
 * Asks for the size and the industry of a business, each as a set of boxes with one selected. Both
 * components are controlled: the box whose constant equals value is drawn as selected, and a press
 * reports its constant through onChange. The tables fix the order of the boxes.
 */
import { StyleSheet, View } from 'react-native';
import { IndustryBox, SizeBox } from '#/features/sign_up/AnswerBoxes';
import { SignUpPage } from '#/features/sign_up/SignUpPage';
import type { Industry, WorkspaceSize } from '#/graphql/schema.generated';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';

type Props<Value> = { value: Value; onChange: (value: Value) => void };

/**
 * Pairs the value handed to onChange with the range shown. The const assertion keeps the literal
 * types, so they fit WorkspaceSize.
 */
const sizes = [
  ['LESS_THAN_TEN', '1 - 9'],
  ['TEN_TO_TWENTY', '10 - 20'],
  ['TWENTY_TO_FIFTY', '21 - 50'],
  ['MORE_THAN_FIFTY', '50+'],
] as const;

export function SizeChoice({ value, onChange }: Props<WorkspaceSize>) {
  return (
    <View>
      <GridLayout.Row style={styles.sizeHeading}>
        <Nork__UI_Text.Body>{t('sign_up_business_new_workspace_screen.size')}</Nork__UI_Text.Body>
      </GridLayout.Row>
      <SignUpPage.Answers>
        {sizes.map(([size, label]) => (
          <SizeBox key={size} label={label} selected={size === value} onPress={() => onChange(size)} />
        ))}
      </SignUpPage.Answers>
    </View>
  );
}

const icons = Nork__UI_Icon.Industries;

/**
 * A row holds the value, the end of its translation key, the icon, and the icon's width and
 * height. FOOD_BEVERAGES is labelled by industries.food_beverages and its icon drawn 12 by 20.
 * OTHER has no icon, so its zeros are not used.
 */
const industries = [
  ['FOOD_BEVERAGES', 'food_beverages', icons.FoodBeveragesIcon, 12, 20],
  ['HOSPITALITY', 'hospitality', icons.HospitalityIcon, 20, 13.5],
  ['HEALTHCARE', 'healthcare', icons.HealthcareIcon, 20, 20],
  ['CLEANING', 'cleaning', icons.CleaningIcon, 18, 20],
  ['ENTERTAINMENT', 'entertainment', icons.EntertainmentIcon, 20, 14],
  ['RETAIL', 'retail', icons.RetailIcon, 18, 20],
  ['FIELD_SERVICES', 'field_services', icons.FieldServicesIcon, 18, 20],
  ['LOGISTICS', 'logistics', icons.LogisticsIcon, 20, 16],
  ['CONSTRUCTION', 'construction', icons.ConstructionIcon, 20, 18],
  ['OTHER', 'other', undefined, 0, 0],
] as const;

export function IndustryChoice({ value, onChange }: Props<Industry>) {
  return (
    <>
      <SignUpPage.Question text={t('sign_up_business_industry_screen.header')} />
      <SignUpPage.Answers>
        {industries.map(([industry, key, Icon, width, height]) => (
          <IndustryBox
            key={industry}
            label={t(`industries.${key}`)}
            icon={<View style={styles.icon}>{Icon && <Icon width={width} height={height} />}</View>}
            selected={industry === value}
            onPress={() => onChange(industry)}
          />
        ))}
      </SignUpPage.Answers>
    </>
  );
}

/**
 * No icon is higher than 20. The fixed height centres lower ones, such as hospitality at 13.5, and
 * keeps the space for OTHER, so labels start at the same level.
 */
const styles = StyleSheet.create({
  sizeHeading: { paddingTop: Spacing.s4, paddingBottom: Spacing.s3 },
  icon: { height: 20, justifyContent: 'center' },
});
