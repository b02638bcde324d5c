/** Phones note no addresses. */
export function forgetRequests() {}
