import { NorkLogo, Norvik } from '#/ui/illustrations/brand';
import {
  AnnouncementOnMobile,
  NoNotification,
  ReadReceipts,
  StartConversation,
} from '#/ui/illustrations/chat';
import { Confetti, PaperWave } from '#/ui/illustrations/party';
import {
  CannotWorkCover,
  PublishShiftsCover,
  ScheduleIllustration,
  TimesheetHoursWorked,
  UnavailabilityCell,
} from '#/ui/illustrations/schedule';
import {
  EmployeeSignupAccount,
  EmployerSignupAccount,
  GetStartedStepsBookDemoCover,
  GuideProfilePicture,
  InviteTeam,
  ManRocketControl,
  TasksIllustration,
} from '#/ui/illustrations/team';
import {
  GetMoreDone,
  ScheduleFaster,
  SimpleCommunication,
  TrackWorkHoursEasier,
  WelcomePerson1,
  WelcomePerson2,
  WelcomePerson3,
  WelcomePerson4,
} from '#/ui/illustrations/welcome';

/** The larger pictures: of the welcome pages, of covers and of empty lists. */
export const Illustrations = {
  WelcomePerson1,
  WelcomePerson2,
  WelcomePerson3,
  WelcomePerson4,
  ScheduleFaster,
  TrackWorkHoursEasier,
  SimpleCommunication,
  GetMoreDone,
  ReadReceipts,
  Confetti,
  Norvik,
  NorkLogo,
  UnavailabilityCell,
  TimesheetHoursWorked,
  ScheduleIllustration,
  EmployeeSignupAccount,
  EmployerSignupAccount,
  InviteTeam,
  StartConversation,
  PaperWave,
  AnnouncementOnMobile,
  PublishShiftsCover,
  CannotWorkCover,
  GetStartedStepsBookDemoCover,
  GuideProfilePicture,
  NoNotification,
  ManRocketControl,
  TasksIllustration,
};
