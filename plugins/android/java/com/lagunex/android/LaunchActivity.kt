package com.lagunex.android

import android.app.Activity
import android.app.ActivityManager
import android.content.Intent
import android.os.Bundle

import com.facebook.react.ReactApplication

/**
 * The icon, links and pushes come in here. Started from outside, the main activity would close what lies on top of
 * it: the bank's page that a booking waits for.
 */
class LaunchActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    val news = Intent(intent).setClass(this, MainActivity::class.java).putExtra(Intent.EXTRA_REFERRER, referrer)
    val running = (application as ReactApplication).reactHost?.currentReactContext?.currentActivity
    if (running is MainActivity) {
      running.onNewIntent(news)
      // Some apps open a link within their own task.
      if (running.taskId != taskId) bringToFront(running.taskId)
    } else {
      startActivity(news)
    }
    finish()
  }

  private fun bringToFront(id: Int) {
    val manager = getSystemService(ACTIVITY_SERVICE) as ActivityManager
    manager.appTasks.find { it.taskInfo.id == id }?.moveToFront()
  }
}
