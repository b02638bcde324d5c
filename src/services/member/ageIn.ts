import { eachGiven } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { EventRecord } from './session';

const { post } = operationsOf('member');

/** A step that is recorded with the member's own time. */
export interface TimedRecord extends EventRecord {
  eventRecordTimestamp: string;
}

export const ageInOperations = {
  postAgeInRecordEvent: post<TimedRecord, unknown>(
    '/medicareageinsvc/medc?{tx}',
    eachGiven(null, 'capability', 'subCapability', 'subSubCapability', 'eventRecordTimestamp'),
  ),
} satisfies Record<string, Operation>;
