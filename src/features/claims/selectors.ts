/*
 * Reads the claims slice for the screens and gives undefined where an answer hasn't arrived.
 * Selectors that build a new list use createSelector, so the same stored answer gives the same
 * list and doesn't cause needless renders.
 */
import { createSelector } from '@reduxjs/toolkit';
import { claim, claimService } from './records';
import { claims } from './state';

const details = (root: object) => claims.read(root).claimDetailsSuccess?.data;

/**
 * An empty page also gives undefined, so callers can't tell it from one that hasn't loaded.
 */
export const getClaims = createSelector([(root: object) => claims.read(root).payload?.data], page =>
  page?.length ? page.map(claim) : undefined,
);

/** What the plan's prices saved the member this year. */
export const getClaimSummary = (root: object) => claims.read(root).annualSummary;

export const getClaimPaid = (root: object) => details(root)?.claimPaid;

export const getClaimServices = createSelector([(root: object) => details(root)?.services], services =>
  services?.map(claimService),
);

/** What is known of a claim as a list of names and values. */
export const getClaimDetails = createSelector(
  [(root: object) => details(root)?.claimDetails],
  claimDetails => {
    if (!claimDetails) return undefined;
    // The two dates are taken out of the fields, because they are shown as one entry.
    const { svcFromDt, svcThroughDt, ...fields } = claimDetails;
    const entries = Object.entries(fields).map(([title, value]) => ({ title, value }));
    const value = `${svcFromDt} to ${svcThroughDt}`;
    // Both dates are needed: with only one, neither is listed.
    return svcFromDt && svcThroughDt ? [...entries, { title: 'claimServiceDate', value }] : entries;
  },
);

export const getAppealDetails = (root: object) => claims.read(root).appealDetailsSuccess?.data;
export const getAppealServices = (root: object) => getAppealDetails(root)?.services;

export const getAuthorizationsDetails = (root: object) => claims.read(root).authorizationsSuccess?.data;
export const getAuthorizationsServiceDates = (root: object) => getAuthorizationsDetails(root)?.services;
