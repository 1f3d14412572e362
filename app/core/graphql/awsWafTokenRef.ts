/** The firewall token last announced by its provider. It never goes into a log entry or a report. */
export const awsWafTokenRef: { token?: string } = {};
