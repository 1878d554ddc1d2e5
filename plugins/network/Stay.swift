  private var stay = UIBackgroundTaskIdentifier.invalid

  /// Left to itself, an iPhone cuts off what is being sent as soon as the person leaves. So it has half a minute to arrive.
  public override func applicationDidEnterBackground(_ application: UIApplication) {
    super.applicationDidEnterBackground(application)
    stay = application.beginBackgroundTask { self.endStay(application) }
  }

  public override func applicationWillEnterForeground(_ application: UIApplication) {
    super.applicationWillEnterForeground(application)
    endStay(application)
  }

  private func endStay(_ application: UIApplication) {
    application.endBackgroundTask(stay)
    stay = .invalid
  }
