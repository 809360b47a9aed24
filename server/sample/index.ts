import type { Sample } from '#server/core';
import { availabilitySample } from './availability';
import { boardSample } from './boards';
import { chatSample } from './chat';
import { checklistSample } from './checklists';
import { fileSample } from './files';
import { leaveSample } from './leave';
import { payPeriodSample } from './pay_periods';
import { peopleSample } from './people';
import { requestSample } from './requests';
import { schedulingSample } from './scheduling';
import { shiftSample } from './shifts';
import { stepSample } from './steps';
import { workspaceSample } from './workspaces';

/** The sample company, domain after domain: a later one may use the records of those before it. */
export const samples: Sample[] = [
  fileSample,
  workspaceSample,
  peopleSample,
  availabilitySample,
  leaveSample,
  shiftSample,
  requestSample,
  schedulingSample,
  stepSample,
  chatSample,
  boardSample,
  checklistSample,
  payPeriodSample,
];
