/** What a row shows otherwise on the phone than in the browser, and may, with the reason. */
export const phoneDifferences: { rows: RegExp; finding: RegExp; reason: string }[] = [
  {
    rows: /./,
    finding: /^Missing.*"(\d\d:\d\d:\d\d|Vor \d+ Sekunden?)|in \d+ Sekunden|"👋"/,
    reason: 'Time goes on, and a hand waves.',
  },
  {
    rows: /CHECK_IN_SCREEN|EMPLOYEE_SCREEN|PROFILE_SCREEN/,
    finding: / -4[789] down/,
    reason: 'The picture at the top begins under the status bar.',
  },
  {
    rows: /MESSAGES_SCREEN-(employee-reactions|owner-history)|PEOPLE_SCREEN-employee-filter/,
    finding: / (-2[345]|4[789]) down|^Missing.*"Airport Kiosk"/,
    reason: "A sheet's height is a part of the whole window's, with the bars.",
  },
  {
    rows: /PRODUCT_TOUR_MODAL_SCREEN|REQUEST_NOTIFICATION_SCREEN|\/WELCOME_SCREEN|SCHEDULE_SUCCESS_SCREEN/,
    finding: / (8|1[016]) down/,
    reason: 'The picture takes what the foot has no need of.',
  },
  {
    rows: /NOTIFICATION_SETTING_SCREEN|SHARE_\w*JOIN_CODE_SCREEN/,
    finding: / 1?\d down/,
    reason: "Android's own switch is higher than the browser's.",
  },
  {
    rows: /SHIFT_SCHEDULE_ICAL_URL_SCREEN/,
    finding: /^Missing.*"http:/,
    reason: 'Everybody who asks for a calendar gets an address of its own.',
  },
  {
    rows: /DIRECT_MESSAGES_SCREEN-employee-not-started/,
    finding: / (13|35) down/,
    reason: 'An empty text is as high as a line on a phone.',
  },
  {
    rows: /MESSAGES_SCREEN-employee-writing|CLIENT_DETAILS_SCREEN-manager-first-note/,
    finding: / 55 down|^Missing.*"Senden"/,
    reason: 'What is written in folds up with the keyboard, which a browser has none of.',
  },
  {
    rows: /INVITE_TO_CHANNEL_SCREEN|ONBOARDING_SURVEY_SCREEN-employee-nothing-chosen/,
    finding: / -?\d{1,2} down/,
    reason: 'The page has been scrolled to a row, in one of them a little further.',
  },
];
