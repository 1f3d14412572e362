package com.lagunex.android

import android.app.Activity
import android.content.Intent
import android.os.Bundle

/**
 * Android makes an activity that it has ended anew with the link that first started it. After a restart of the phone,
 * the list of recent apps brings the last link once more.
 */
fun Activity.forgetOldLink(savedInstanceState: Bundle?) {
  val isFromRecentApps = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
  if (savedInstanceState != null || isFromRecentApps) intent.data = null
}
